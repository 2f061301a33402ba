/*
 * Holds the settings of building and construction ground models, and runs their work effects. Both
 * components pass events to WorkEffects groups made in OnCreated, so that has to run before any
 * event. A group keeps the wish apart from what is switched on: Start and Stop change both, while
 * Pause and Show change only the second, and Resume brings back what is still wanted. A ground
 * goes from its start effects to its loop effects, and its work state can hide either.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>What a building's model says about itself, and the effects that run while it works.</summary>
public sealed class BuildingPrefabSettings : AbstractBuildingComponent, IBuildingWorkable, IBuildingWorkPausable, IBuildingDying
{
    [FromTemplate] private SceneObject[] m_workLoopObjects = [];

    private WorkEffects m_effects = null!;

    /// <summary>The player can't turn it while placing it.</summary>
    [field: FromTemplate] public bool DisableRotation { get; private set; }

    /// <summary>Where marks of missions float above it.</summary>
    [field: FromTemplate(Optional = true)] public Transform? MarkAnchor { get; private set; }

    [field: FromTemplate(Optional = true)] public SceneObject? TrainerEnginePrefab { get; private set; }

    public override void Destroy()
    {
        m_effects.Stop();
        base.Destroy();
    }

    public void ToWorkStart() => m_effects.Start();

    public void ToWorkEnd() => m_effects.Stop();

    public void ToWorkCancel() => m_effects.Stop();

    public void ToWorkPause() => m_effects.Pause();

    public void ToWorkResume() => m_effects.Resume(this);

    /// <summary>
    /// The effects go dark at once, but the wish is cleared only when Destroy calls Stop.
    /// </summary>
    public void ToDeath(ClientBuildingDestroyType destroyType) => m_effects.Pause();

    protected override void OnCreated() => m_effects = new(m_workLoopObjects);
}

/// <summary>The effects of a construction ground, and whether it shows its slab or its raft.</summary>
public sealed class BuildingGroundPrefabSettings : AbstractBuildingGroundComponent, IBuildingGroundWorkable, IBuildingGroundWorkPausable, IBuildingGroundDying
{
    [FromTemplate] private Renderer[] m_groundMeshes = [], m_waterMeshes = [];
    [FromTemplate] private SceneObject[] m_buildStartObjects = [], m_buildLoopObjects = [];

    private WorkEffects m_start = null!, m_loop = null!;

    public override void Destroy()
    {
        // ToDeath only stops both groups, so running it again after an earlier death changes
        // nothing.
        ToDeath();
        base.Destroy();
    }

    public override void Initiate(ClientBuildingGround buildingGround)
    {
        base.Initiate(buildingGround);
        var isWater = ClientBuildingHelper.IsWater(buildingGround.Prototype);
        // Both sets of meshes are switched, not just the one needed, so a second Initiate with
        // another prototype leaves nothing visible from the first.
        EmberUtils.SetEnabledBehaviours(m_groundMeshes, !isWater);
        EmberUtils.SetEnabledBehaviours(m_waterMeshes, isWater);
    }

    public void ToBuildStart() => m_start.Start();

    public void ToBuildWait() => m_start.Stop();

    public void ToBuildLoop()
    {
        m_start.Stop();
        m_loop.Start();
    }

    public void ToBuildEnd()
    {
        // Only the wish is set, so the start effects stay dark until ToBuildWorkState is called
        // with Work.
        m_start.IsWanted = true;
        m_loop.Stop();
    }

    public void ToBuildFade()
    {
    }

    public void ToBuildWorkState(ClientBuildingGroundWorkState state)
    {
        // Any state other than Work hides both groups but keeps their wishes. After ToBuildLoop,
        // for example, a stop and a return to Work bring back the loop effects alone.
        m_start.Show(m_start.IsWanted && state == ClientBuildingGroundWorkState.Work);
        m_loop.Show(m_loop.IsWanted && state == ClientBuildingGroundWorkState.Work);
    }

    public void ToDeath()
    {
        m_start.Stop();
        m_loop.Stop();
    }

    protected override void OnCreated() => (m_start, m_loop) = (new(m_buildStartObjects), new(m_buildLoopObjects));
}

/// <summary>The effect creators below some nodes, switched together. They begin switched off; a pause doesn't forget that they are wanted.</summary>
internal sealed class WorkEffects
{
    private readonly FlashPrefabCreator[] m_creators;

    public WorkEffects(SceneObject[] nodes)
    {
        // The creators are looked up once, so any added below the nodes later are not switched by
        // this group.
        m_creators = EmberUtils.GetComponentsInGameObjects<FlashPrefabCreator>(nodes);
        Show(false);
    }

    /// <summary>
    /// Can be set from outside without switching anything, which lets an owner end the wish while
    /// the effects play on.
    /// </summary>
    public bool IsWanted { get; set; }

    public void Show(bool on) => EmberUtils.SetEnabledBehaviours(m_creators, on);

    public void Start() => Show(IsWanted = true);

    public void Stop() => Show(IsWanted = false);

    public void Pause() => Show(false);

    public void Resume(SceneComponent owner)
    {
        // Resuming a group that isn't wanted counts as an error: it is logged against the owner
        // and nothing is switched on. The text is the same whichever component owns the group.
        if (IsWanted)
            Show(true);
        else
            SCDebug.ErrorContext("BuildingPrefabSettings.ToWorkResume::m_isWorked=false", owner);
    }
}
