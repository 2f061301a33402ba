/*
 * Switches groups of effects on and off as a unit drives, sails, jumps, flies or changes its mode.
 * Effectors build their FlashCreatorGroup from template objects in OnCreated, after which the
 * event methods switch it, and Destroy switches it off before the base call. The ship and
 * amphibian variants also turn their wakes in OnUpdate, through RotatingMoveEngineItem.TurnAll.
 * The amphibian one is an engine: its updates run only from ToMove to ToIdle or death, and they
 * choose the group by the surface under the unit.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>An effect of which the particles are turned with the unit, as wakes on the water.</summary>
public class RotatingMoveEngineItem
{
    private int m_flashCreatorVersion;
    private readonly List<ParticleEmitter> m_particleSystems = [];

    public FlashPrefabCreator FlashCreator { get; set; } = null!;

    /// <summary>Added to the unit's heading.</summary>
    public float Angle { get; set; }

    public List<ParticleEmitter> ParticleSystems
    {
        get
        {
            // The children are searched again only when the creator's Version has changed since
            // the last look. Callers get the cached list itself, so a later refill changes what
            // they hold.
            if (m_flashCreatorVersion != FlashCreator.Version)
                FlashCreator.SceneObject.GetComponentsInChildren(m_particleSystems);
            m_flashCreatorVersion = FlashCreator.Version;
            return m_particleSystems;
        }
    }

    public static void TurnAll(RotatingMoveEngineItem[] items, float heading)
    {
        foreach (var item in items)
        {
            // Heading and Angle are in degrees, the emitter is given radians: heading 90 with
            // Angle 180 makes 270 degrees, about 4.71. Both ends of the range are the same, which
            // leaves no random spread.
            var radians = float.DegreesToRadians(heading + item.Angle);
            foreach (var emitter in item.ParticleSystems)
                emitter.StartRotation = new FloatRange(radians, radians);
        }
    }
}

/// <summary>A unit's effects that are on or off together, and off between lives.</summary>
public abstract class AbstractUnitFlashEffector : AbstractUnitComponent
{
    [FromTemplate] private SceneObject[] m_playableObjects = [];

    protected FlashCreatorGroup Flashes { get; private set; }

    public override void Destroy()
    {
        Flashes.Switch(false);
        base.Destroy();
    }

    /// <summary>
    /// The group exists only from here on, so this has to run before any event may switch it.
    /// </summary>
    protected override void OnCreated() => Flashes = new FlashCreatorGroup(m_playableObjects);
}

/// <summary>Dust and exhaust, while it drives.</summary>
public class UnitMoveFlashEffector : AbstractUnitFlashEffector, IUnitTrainingComplete, IUnitBirth, IUnitMovableEngine, IUnitIdlingEngine, IUnitDying
{
    public void ToTrainingCompleted(ClientBuilding trainer) => Flashes.Switch(true);

    /// <summary>
    /// Birth switches off and the end of training switches on, so whichever event comes later
    /// decides whether a new unit starts with its effects showing.
    /// </summary>
    public void ToBirth(ClientBuilding? trainer) => Flashes.Switch(false);

    public void ToMove() => Flashes.Switch(true);

    public void ToIdle() => Flashes.Switch(false);

    public void ToDeath(ClientDamageType deathType) => Flashes.Switch(false);
}

/// <summary>A wake, while it sails.</summary>
public class UnitShipMoveFlashEffector : AbstractUnitFlashEffector, IUnitMovableEngine, IUnitIdlingEngine, IUnitDying
{
    [FromTemplate] private RotatingMoveEngineItem[] m_rotatingObjects = [];

    public void ToMove() => Flashes.Switch(true);

    public void ToIdle() => Flashes.Switch(false);

    public void ToDeath(ClientDamageType deathType) => Flashes.Switch(false);

    protected override void OnUpdate()
    {
        // Unit is tested first because the other two conditions read from it. This class doesn't
        // start or stop its own updates, so a ship that rests or is unseen is skipped here.
        if (Unit != null && Unit.IsMoving && Unit.IsVisible)
            RotatingMoveEngineItem.TurnAll(m_rotatingObjects, Unit.Angle);
    }
}

/// <summary>A wake or dust, by what it moves over.</summary>
public class UnitAmphibianMoveFlashEffector : AbstractUnitEngine, IUnitMovableEngine, IUnitIdlingEngine, IUnitDying
{
    [FromTemplate] private SceneObject[] m_playableWaterObjects = [], m_playableGroundObjects = [];
    [FromTemplate] private RotatingMoveEngineItem[] m_rotatingWaterObjects = [];
    private FlashCreatorGroup m_playableWaterFlashCreators, m_playableGroundFlashCreators;

    public override void Destroy()
    {
        // The 0 turns both groups off as long as neither LayerWater nor LayerTerrain has that
        // value.
        ShowSurface(0);
        base.Destroy();
    }

    /// <summary>
    /// Only starts the updates. No group is shown until the first OnUpdate has looked at the
    /// surface.
    /// </summary>
    public void ToMove() => Start1();

    public void ToIdle()
    {
        // Without this the next OnUpdate would switch a group on again.
        Stop();
        ShowSurface(0);
    }

    public void ToDeath(ClientDamageType deathType) => ToIdle();

    protected override void OnCreated()
    {
        base.OnCreated();
        m_playableWaterFlashCreators = new FlashCreatorGroup(m_playableWaterObjects);
        m_playableGroundFlashCreators = new FlashCreatorGroup(m_playableGroundObjects);
    }

    protected override void OnUpdate()
    {
        // The surface is read at each update, so crossing the shore swaps wake for dust without a
        // new ToMove. On any other layer both groups are off.
        ShowSurface(Unit.SurfaceLayer);
        if (Unit.SurfaceLayer == LayerManager.LayerWater)
            RotatingMoveEngineItem.TurnAll(m_rotatingWaterObjects, Unit.Angle);
    }

    private void ShowSurface(int layer)
    {
        m_playableWaterFlashCreators.Switch(layer == LayerManager.LayerWater);
        m_playableGroundFlashCreators.Switch(layer == LayerManager.LayerTerrain);
    }
}

/// <summary>Jets, while it jumps.</summary>
public class UnitJumperMoveFlashEffector : AbstractUnitFlashEffector, IUnitIdlingEngine, IUnitJumpingEngine, IUnitDying
{
    public void ToJump() => Flashes.Switch(true);

    public void ToIdle() => Flashes.Switch(false);

    public void ToDeath(ClientDamageType deathType) => Flashes.Switch(false);
}

/// <summary>Engines and trails, while it flies.</summary>
public class UnitAirMoveFlashEffector : AbstractUnitFlashEffector, IUnitActable, IUnitLiftable, IUnitSpecToMode, IUnitDying
{
    public void ToAction() => Flashes.Switch(true);

    /// <summary>
    /// The climbing engines raise this when the climb is finished, so after a special mode the
    /// effects return only at full height, unless ToAction comes first.
    /// </summary>
    public void ToTakeoff() => Flashes.Switch(true);

    public void ToSpecMode(int duration) => Flashes.Switch(false);

    public void ToDeath(ClientDamageType deathType) => Flashes.Switch(false);
}

/// <summary>One group of effects from the take-off on, another from the landing on.</summary>
public class UnitSpecFlashEffector : AbstractUnitComponent
{
    [FromTemplate] private SceneObject[] m_fromPlayableObjects = [], m_toPlayableObjects = [];
    private FlashCreatorGroup m_fromPlayableFlashCreators, m_toPlayableFlashCreators;

    public override void Destroy()
    {
        Play(false, false);
        base.Destroy();
    }

    /// <summary>
    /// AirUnitSpecFromModeEngine calls this as soon as a climb is ordered, even if its delay has
    /// yet to pass. PlayTo is called by AirUnitSpecToModeEngine only when the descent has ended, so
    /// the first group lasts through the landing.
    /// </summary>
    public void PlayFrom() => Play(true, false);

    public void PlayTo() => Play(false, true);

    protected override void OnCreated()
    {
        m_fromPlayableFlashCreators = new FlashCreatorGroup(m_fromPlayableObjects);
        m_toPlayableFlashCreators = new FlashCreatorGroup(m_toPlayableObjects);
    }

    /// <summary>
    /// Both groups are set in one call, so that starting one ends the other.
    /// </summary>
    private void Play(bool from, bool to)
    {
        m_fromPlayableFlashCreators.Switch(from);
        m_toPlayableFlashCreators.Switch(to);
    }
}
