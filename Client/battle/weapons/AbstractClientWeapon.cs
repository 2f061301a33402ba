/*
 * Carries a weapon's owner, type, aim and muzzle order through repeated use of one object. Create
 * resets it, Initiate binds it to an owner, OwnerBirth and OwnerKilled set and clear the living
 * flag, and Destroy lets go of all references. Targeting keeps the weapon and the hunter list of
 * its target in step, so that a victim can make its hunters let go. Subclasses choose an array of
 * muzzles in GetNextMuzzle, and the protected overload goes round it.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

public delegate void ClientWeaponTargetChangedDelegate(AbstractClientWeapon weapon);

/// <summary>One weapon of a unit or a building: where it aims and which muzzle is next. When it fires is the model's affair.</summary>
public abstract class AbstractClientWeapon : StagehandUsageCheckable, IReusable
{
    [FromTemplate] private byte m_index;
    /// <summary>
    /// The list that holds this weapon now; null without a target. It is kept from the moment of
    /// aiming, so that the removal goes to the same list that took the entry.
    /// </summary>
    private AbstractEntityHunterList? m_huntedList;

    public event ClientWeaponTargetChangedDelegate? OnTargetChanged;

    [Flags]
    public enum ClientWeaponStates : byte { None = 0, OwnerLiving = 1, WeaponDisabled = 2, Invisible = 4 }

    /// <summary>Its slot among the owner's weapons.</summary>
    public byte Index => m_index;

    public IEntityWeaponOwner Owner { get; private set; } = null!;
    public WeaponType Prototype { get; private set; } = null!;
    public ClientWeaponStates States { get; private set; }
    public bool IsWeaponDisabled => (States & ClientWeaponStates.WeaponDisabled) != 0;

    /// <summary>Where it aims, in world degrees.</summary>
    public float Angle { get; set; }

    public IClientVictimable? Target { get; private set; }
    public int LastShootTick { get; set; }
    public byte NextMuzzleIndex { get; private set; }

    /// <summary>The one that was handed out last: bullets leave from it.</summary>
    public ClientWeaponMuzzle? CurrentMuzzle { get; private set; }

    /// <summary>Its muzzles don't turn, so that its flares have to.</summary>
    public virtual bool IsMuzzleRotatedToTarget => false;

    public virtual void Create()
    {
        States = ClientWeaponStates.None;
        Angle = 0;
        NextMuzzleIndex = 0;
    }

    public virtual void Destroy()
    {
        Enabled = true;
        States = ClientWeaponStates.None;
        Owner = null!;
        Prototype = null!;
        // Destroy doesn't leave the hunter list itself: OwnerKilled or Targeting(null) must have
        // come before it.
        SCDebug.AssertIsNull(Target);
        CurrentMuzzle = null;
        // A reused object would otherwise go on calling the listeners of its former life.
        OnTargetChanged = null;
    }

    public virtual void Initiate(IEntityWeaponOwner owner, WeaponType prototype, float angle)
    {
        Enabled = false;
        (Owner, Prototype, Angle) = (owner, prototype, angle);
        // Invisible is set from the start, so OwnerBirth alone doesn't enable the weapon: a
        // subclass must also lift this hindrance through SetHindrance.
        States = ClientWeaponStates.Invisible;
        CurrentMuzzle = null;
    }

    public virtual void OwnerBirth()
    {
        States |= ClientWeaponStates.OwnerLiving;
        DoAttemptEnable();
        SCDebug.AssertIsNull(Target);
        NextMuzzleReset();
    }

    public virtual void OwnerKilled()
    {
        States &= ~ClientWeaponStates.OwnerLiving;
        DoAttemptDisableByOwnerKilled();
        Targeting(null);
        CurrentMuzzle = null;
    }

    public void SetWeaponType(WeaponType prototype) => Prototype = prototype;

    public void Targeting(IClientVictimable? target)
    {
        // Without this return the same target would leave and enter its list again, and listeners
        // would hear of a change that never was.
        if (target == Target)
            return;
        m_huntedList?.HunterUntargeted(this);
        Target = target;
        m_huntedList = target?.Hunters;
        m_huntedList?.HunterTargeted(this);
        // Raised last, when Target and both hunter lists already agree; listeners may read them.
        OnTargetChanged?.Invoke(this);
    }

    public abstract ClientWeaponMuzzle? GetNextMuzzle();

    public void NextMuzzleReset()
    {
        NextMuzzleIndex = 0;
        CurrentMuzzle = null;
    }

    protected virtual void DoAttemptDisableByOwnerKilled() => Enabled = false;

    /// <summary>The weapon turns only while its owner lives and nothing hinders it.</summary>
    protected void SetHindrance(ClientWeaponStates hindrance, bool isHindered)
    {
        // Owner alive but unseen is 1 | 4 = 5. Lifting Invisible leaves 1, and the weapon is
        // enabled; were it disabled too, 7 would become 3 and it would stay off.
        States = isHindered ? States | hindrance : States & ~hindrance;
        if (isHindered)
            Enabled = false;
        else
            DoAttemptEnable();
    }

    protected ClientWeaponMuzzle? GetNextMuzzle(ClientWeaponMuzzle[] muzzles)
    {
        if (muzzles.Length == 0)
            return null;
        // The index must lie within this array. A caller that changes to another array calls
        // NextMuzzleReset first.
        CurrentMuzzle = muzzles[NextMuzzleIndex];
        // With three muzzles the index runs 0, 1, 2, 0.
        NextMuzzleIndex = (byte)((NextMuzzleIndex + 1) % muzzles.Length);
        return CurrentMuzzle;
    }

    protected ClientWeaponMuzzle[] MakeMuzzles(Transform[] points)
    {
        if (points.Length == 0)
            ReportNoMuzzles();
        else if (Array.Exists(points, point => point == null))
            SCDebug.ErrorContext($"{GetType().Name}::in m_muzzles has an empty reference (gameObject='{Name}')", this);
        // An empty reference is reported but still gets its muzzle, so indexes match the template;
        // IsTargetValid is false for it.
        return Array.ConvertAll(points, point => new ClientWeaponMuzzle(this, point));
    }

    protected void ReportNoMuzzles() => SCDebug.ErrorContext($"{GetType().Name}::m_muzzles is empty (gameObject='{Name}')", this);

    private void DoAttemptEnable()
    {
        // Compared as a whole, not by flag: any further bit keeps the weapon off.
        if (States == ClientWeaponStates.OwnerLiving)
            Enabled = true;
    }
}

/// <summary>Where shots leave a weapon, along the x axis of its node.</summary>
public class ClientWeaponMuzzle(AbstractClientWeapon weapon, Transform transform) : IClientTargetPosition
{
    public AbstractClientWeapon Weapon => weapon;
    public Vector3 Position => transform.Position;
    public Vector3 Orientation => transform.Right;
    public Quaternion Rotation => transform.Rotation;
    public bool IsTargetValid => transform != null;
    public Vector3 TargetPosition => Position;
}
