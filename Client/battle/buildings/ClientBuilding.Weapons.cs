/*
 * Fills the weapon slots from the type's levels and the model's weapon components, and passes
 * shots and super weapon events on to the animation and the parts. Initiate calls InitiateWeapons
 * before it creates the event executor, which is handed the rejected components. Shots then name a
 * slot by its index. The super weapon's progress lives in flags of m_states, and MayAnimate reads
 * one of them.
 */
using State = com.stonecrow.vyr.scenes.battle.entities.ClientBuildingStates;

namespace com.stonecrow.vyr.scenes.battle.entities;

// The building as a shooter and as a target.
public sealed partial class ClientBuilding
{
    private const int MaxWeapons = 2;

    private readonly EntityHunterList m_hunters;
    /// <summary>
    /// Sized anew by InitiateWeapons; a slot can stay null, so loops over it test each entry.
    /// </summary>
    private AbstractClientWeapon?[] m_weapons = [];
    private BulletMagnet m_bulletMagnet = null!;

    /// <summary>By their index; empty where the model has no component for one.</summary>
    public AbstractClientWeapon?[] Weapons => Live(m_weapons);

    public bool WeaponEnabled => IsVisible && Has(State.Active) && !Has(State.Destructed | State.LowPower);

    public BulletMagnet BulletMagnet => Live(m_bulletMagnet);

    public Vector3 TargetPosition => BulletMagnet.MagnetTransform.Position;

    public bool IsTargetValid => !IsDead;

    public AbstractEntityHunterList Hunters => Live(m_hunters);

    public bool IsSuperWeaponReady
    {
        get => Live(Has(State.SuperWeaponReady));
        set
        {
            if (IsSuperWeaponReady == value)
                return;
            Set(State.SuperWeaponReady, value);
            // A building that is training keeps its current clip, as idling would break off its
            // work loop.
            if (value && !Has(State.UnitTraining))
                TranslateToIdleState();
            m_eventExecutor.Execute(value, static (IBuildingSuperWeaponReadable part, bool isReady) => part.ToSuperWeaponReady(isReady));
        }
    }

    public void HunterTargeting(IClientVictimable? target) => CheckStates(State.Defunct, 0);

    public void WeaponShoot(int weaponIndex)
    {
        // Raises unless the building stands and is Active.
        CheckAlive(State.Active);
        m_animation.PlayShoot(weaponIndex);
        m_eventExecutor.Execute(weaponIndex, static (IBuildingShootable part, int index) => part.ToShoot(index));
    }

    public void SuperWeaponLaunch()
    {
        // Set before the animation is re-evaluated, because MayAnimate overlooks missing power
        // while this flag is on.
        Set(State.SuperWeaponShooting, true);
        DoAnimationEnabledChange(false);
        m_eventExecutor.Execute(static (IBuildingSuperWeaponLaunchable part) => part.ToSuperWeaponLaunch());
    }

    public void SuperWeaponLaunchEnded()
    {
        // Cleared first, so a building without power can come to rest again.
        Set(State.SuperWeaponShooting, false);
        DoAnimationEnabledChange(false);
    }

    /// <summary>Gives the components for which the type has no weapon; they are switched off.</summary>
    private List<SceneComponent> InitiateWeapons()
    {
        // Slots follow the order of weapons across all levels, not the level number. With 1, 0 and
        // 2 weapons on three levels, slot 0 is the first level's weapon, slot 1 the third level's
        // first, and the last one is cut off. A level without a list counts as empty.
        var types = m_prototype.Levels.SelectMany(level => level.Weapons ?? []).Take(MaxWeapons).ToArray();
        m_weapons = new AbstractClientWeapon[types.Length];
        var unused = new List<SceneComponent>();
        foreach (var weapon in GetComponents<AbstractClientWeapon>())
        {
            if (FindFault(weapon) is { } fault)
            {
                // The default model can't fit every type, but even it has no use for two weapons in one slot.
                if (!IsBadModel || (weapon.Enabled && weapon.Index < m_weapons.Length))
                    SCDebug.ErrorContext($"Building prefab::{fault}", weapon);
                weapon.Enabled = false;
                unused.Add(weapon);
                continue;
            }
            m_weapons[weapon.Index] = weapon;
            weapon.Initiate(this, types[weapon.Index], m_angle);
        }
        return unused;
    }

    /// <summary>
    /// Tests the range before it reads the slot. Slots fill up during the loop in InitiateWeapons,
    /// so the first enabled component with an index wins and later ones are the duplicates.
    /// </summary>
    private string? FindFault(AbstractClientWeapon weapon)
    {
        if (!weapon.Enabled)
            return $"Disabled weapon (weapon.Index={weapon.Index}, buildingPrototypeId={m_prototype.Id})";
        if (weapon.Index >= m_weapons.Length)
            return $"Invalid weapon.Index={weapon.Index} (buildingPrototypeId={m_prototype.Id}, weaponCount={m_weapons.Length})";
        return m_weapons[weapon.Index] != null ? $"Multiple weapons with weapon.Index={weapon.Index} (buildingPrototypeId={m_prototype.Id})" : null;
    }
}
