/*
 * Turns a weapon's turret and barrel towards its aim and decides when the weapons of units and
 * buildings must rest. OnCreated records the pivots' rest rotations, picks the engine and makes
 * the muzzles; after that OnLateUpdate sets the turret itself and leaves the barrel to the engine.
 * ClientUnitWeapon and ClientBuildingWeapon add only the hindrances that come from the owner's
 * mode and visibility.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

public enum ClientWeaponEngineType : byte { DirectedToTarget, Ballistic }

/// <summary>A weapon with a turret that turns and a barrel that lifts. It writes them after the clips have.</summary>
public abstract class AbstractClientEnginedWeapon : AbstractClientWeapon
{
    [FromTemplate] private ClientWeaponEngineType m_engineType;
    [FromTemplate] private float m_verticalAngleMin = -90, m_verticalAngleMax = 90, m_verticalRotationSpeed = 10000;
    [FromTemplate(Optional = true)] private Transform? m_weaponTransformHorz, m_weaponTransformVert;
    [FromTemplate] private Vector3 m_rotationFactorHorz = new(1, 0, 0), m_rotationFactorVert = new(0, 1, 0);
    [FromTemplate] private Transform[] m_muzzles = [];

    public ClientWeaponEngineType EngineType => m_engineType;
    public AbstractWeaponEngine? Engine { get; private set; }
    public float VerticalAngle { get; set; }
    public float VerticalAngleMin => m_verticalAngleMin;
    public float VerticalAngleMax => m_verticalAngleMax;

    /// <summary>Of the barrel, in degrees a second.</summary>
    public float RotationSpeed => m_verticalRotationSpeed;

    public Transform? WeaponTransformHorz => m_weaponTransformHorz;
    public Transform? WeaponTransformVert => m_weaponTransformVert;
    public Vector3 OriginalRotationHorz { get; private set; }
    public Vector3 OriginalRotationVert { get; private set; }

    /// <summary>How much of the angle goes to each axis of the pivot.</summary>
    public Vector3 RotationFactorHorz => m_rotationFactorHorz;

    public Vector3 RotationFactorVert => m_rotationFactorVert;
    public ClientWeaponMuzzle[] Muzzles { get; private set; } = [];

    public override void Create()
    {
        base.Create();
        // Create and OwnerBirth both reset the lift, so no angle is carried over from an earlier
        // life of the owner.
        VerticalAngle = 0;
    }

    public override void OwnerBirth()
    {
        base.OwnerBirth();
        VerticalAngle = 0;
    }

    public override ClientWeaponMuzzle? GetNextMuzzle() => GetNextMuzzle(Muzzles);

    protected override void OnCreated()
    {
        // Taken before any turning, since every later rotation is added to this one. Either pivot
        // may be missing; its rest rotation then stays zero.
        if (m_weaponTransformHorz != null)
            OriginalRotationHorz = m_weaponTransformHorz.LocalEulerAngles;
        if (m_weaponTransformVert != null)
            OriginalRotationVert = m_weaponTransformVert.LocalEulerAngles;
        Engine = m_engineType switch
        {
            ClientWeaponEngineType.DirectedToTarget => new WeaponEngineDirectedToTarget(this),
            ClientWeaponEngineType.Ballistic => new WeaponEngineBallistic(this),
            _ => null,
        };
        // An unknown type is only logged: the muzzles are still made and the turret turns, but the
        // barrel is not moved.
        if (Engine == null)
            SCDebug.Error("m_engineType = " + m_engineType);
        Muzzles = MakeMuzzles(m_muzzles);
    }

    protected override void OnLateUpdate()
    {
        // Without an owner, or while its weapons are disabled, the pivots are left as the clips
        // set them.
        if (Owner is not { WeaponEnabled: true })
            return;
        var rotation = OriginalRotationHorz;
        if (m_weaponTransformHorz != null)
        {
            // The pivot turns along with the owner, so only the difference counts: a weapon aimed
            // at 100 on an owner facing 30 turns by 70. It starts from the rest rotation each
            // frame, so nothing adds up.
            rotation += m_rotationFactorHorz * Util3d.NormalizeAngle360(Angle - Owner.Angle);
            m_weaponTransformHorz.LocalRotation = MathEx.FromEuler(rotation);
        }
        // The engine gets the turret's rotation of this frame, so this has to follow the block
        // above.
        if (m_weaponTransformVert != null)
            Engine?.UpdateRotation(rotation);
    }
}

public enum ClientUnitWeaponStateOwnership : byte { NormalState, SpecialState }

/// <summary>Belongs to one of the unit's two states and rests in the other.</summary>
public class ClientUnitWeapon : AbstractClientEnginedWeapon, IUnitVisable, IUnitSpecToMode, IUnitSpecFromMode
{
    /// <summary>
    /// Setting this does not enable or disable anything by itself. It has to be set after Create,
    /// which resets it, and before Initiate, which applies it.
    /// </summary>
    public ClientUnitWeaponStateOwnership StateOwnership { get; set; }

    public override void Create()
    {
        base.Create();
        StateOwnership = ClientUnitWeaponStateOwnership.NormalState;
    }

    public override void Initiate(IEntityWeaponOwner owner, WeaponType prototype, float angle)
    {
        base.Initiate(owner, prototype, angle);
        // A unit starts in its normal state, so the weapons of the special state rest first.
        ChangeWeaponEnabled(ClientUnitWeaponStateOwnership.SpecialState);
    }

    public void BecameVisible() => SetHindrance(ClientWeaponStates.Invisible, false);

    public void BecameInvisible() => SetHindrance(ClientWeaponStates.Invisible, true);

    /// <summary>
    /// The duration is not used: weapons change over when the switch begins, not when it is
    /// finished.
    /// </summary>
    public void ToSpecMode(int duration) => ChangeWeaponEnabled(ClientUnitWeaponStateOwnership.NormalState);

    public void FromSpecMode(int duration) => ChangeWeaponEnabled(ClientUnitWeaponStateOwnership.SpecialState);

    /// <summary>
    /// The argument is the state whose weapons rest. A SpecialState weapon is disabled by Initiate,
    /// enabled by ToSpecMode and disabled again by FromSpecMode.
    /// </summary>
    private void ChangeWeaponEnabled(ClientUnitWeaponStateOwnership resting) => SetHindrance(ClientWeaponStates.WeaponDisabled, resting == StateOwnership);
}

public class ClientBuildingWeapon : AbstractClientEnginedWeapon, IBuildingVisable
{
    public void VisibleChanged(ClientBuildingVisibleState visibleState)
    {
        // Undefined says nothing about visibility, so the last known setting stays; any other
        // value but Visible hides the weapon.
        if (visibleState != ClientBuildingVisibleState.Undefined)
            SetHindrance(ClientWeaponStates.Invisible, visibleState != ClientBuildingVisibleState.Visible);
    }

    /// <summary>A dead building says itself that its weapons rest.</summary>
    protected override void DoAttemptDisableByOwnerKilled()
    {
    }
}
