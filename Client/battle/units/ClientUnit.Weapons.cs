/*
 * Matches the weapon records of a unit's type with the weapon components on its model. WeaponsOf
 * flattens the records into a list whose positions are the slot numbers, InitiateWeapons fills a
 * slot with the first enabled component that names it, and DeactivateWeapon shuts off the
 * components left over. A slot without a component stays null, so code that walks m_weapons has to
 * check for that. On a change of side TransferWeapons gives the weapons in place their new types.
 */
using static com.stonecrow.vyr.scenes.battle.entities.ClientUnitStates;

namespace com.stonecrow.vyr.scenes.battle.entities;

// The weapons of the type's states, one after the other, go into the slots that the model's weapon components name.
public partial class ClientUnit
{
    private const int MaxStates = 2, MaxWeapons = 2;

    private AbstractClientWeapon?[] m_weapons = [];

    public AbstractClientWeapon?[] Weapons => InPlay(m_weapons);
    public AbstractClientWeapon? DefaultWeapon => Array.Find(m_weapons, static weapon => weapon != null);

    /// <summary>The one whose range the interface shows.</summary>
    public AbstractClientWeapon? WeaponForAttackRadius
    {
        get
        {
            // Zero in the record names no weapon, so the first filled slot serves. An id that
            // matches no weapon gives null.
            if (PrototypeState.RangeDisplay == 0)
                return DefaultWeapon;
            foreach (var weapon in m_weapons)
                if (weapon != null && EntityUtils.NormalizePrototypeId(weapon.Prototype.Id) == PrototypeState.RangeDisplay)
                    return weapon;
            return null;
        }
    }

    public bool WeaponEnabled => (States & (Active | Dead | CameraInvisible | FogInvisible)) == Active &&
        m_processState is not (ClientUnitProcessState.Jumping or ClientUnitProcessState.TranslateToSpec or ClientUnitProcessState.TranslateFromSpec);

    public void WeaponShoot(int weaponIndex)
    {
        CheckActive();
        Animation.PlayShoot(weaponIndex);
    }

    public void HunterTargeting(IClientVictimable? target)
    {
        // A null target doesn't clear the flag while a weapon still aims: with two weapons, it
        // falls when both have lost theirs.
        SetStates(Targeted, target is not null || Array.Exists(Weapons, static weapon => weapon != null && weapon.Target is not null));
        StartWaitingIdle2();
    }

    private static List<ClientUnitWeaponInitiateInfo> WeaponsOf(UnitType prototype)
    {
        SCDebug.AssertFmt(prototype.States.Count <= MaxStates, "m_prototype.States.Count={0}", prototype.States.Count);
        var weapons = new List<ClientUnitWeaponInitiateInfo>(MaxWeapons);
        // One weapon in state 0 and one in state 1 give slots 0 and 1, owned by states 0 and 1. A
        // state without a weapon list adds no slot.
        for (var state = 0; state < prototype.States.Count; state++)
            foreach (var weaponType in prototype.States[state].Weapons ?? [])
                weapons.Add(new(weaponType, (ClientUnitWeaponStateOwnership)state));
        SCDebug.AssertFmt(weapons.Count <= MaxWeapons, "prototypeWeapons.Count={0}", weapons.Count);
        return weapons;
    }

    private void ForWeapons(Action<AbstractClientWeapon> action)
    {
        foreach (var weapon in m_weapons)
            if (weapon != null)
                action(weapon);
    }

    private void InitiateWeapons()
    {
        var infos = WeaponsOf(Prototype);
        // Sized by the records, not by the components, and set before the loop because
        // DeactivateWeapon reads its length.
        m_weapons = new AbstractClientWeapon?[infos.Count];
        foreach (var weapon in GetComponents<ClientUnitWeapon>())
        {
            if (!weapon.Enabled || weapon.Index >= infos.Count || m_weapons[weapon.Index] != null)
            {
                DeactivateWeapon(weapon);
                continue;
            }
            m_weapons[weapon.Index] = weapon;
            weapon.StateOwnership = infos[weapon.Index].StateOwnership;
            weapon.Initiate(this, infos[weapon.Index].WeaponType, Angle);
        }
    }

    /// <summary>A model that only stands in is not blamed for weapons that don't fit.</summary>
    private void DeactivateWeapon(ClientUnitWeapon weapon)
    {
        if (weapon.Enabled && weapon.Index < m_weapons.Length)
            Report("Multiple weapons with weapon.Index", $"={weapon.Index} (unitPrototypeId={Prototype.Id}, gameObject={Name})");
        else if (weapon.Enabled && !IsBadModel)
            Report("Invalid weapon.Index", $"={weapon.Index} (unitPrototypeId={Prototype.Id}, weaponCount={m_weapons.Length}, gameObject={Name})");
        else if (!IsBadModel)
            Report("Disabled weapon", $" (weapon.Index={weapon.Index}, unitPrototypeId={Prototype.Id}, gameObject={Name})");
        weapon.Enabled = false;
        // Taken out of the executor so that later component events don't reach it.
        EventExecutor.Remove(weapon);

        void Report(string fault, string details) => SCDebug.ErrorContext($"Unit prefab::{fault}{details}", $"Unit prefab::{fault}", weapon);
    }

    /// <summary>Each weapon takes the type that stands at the same place in the new side's record.</summary>
    private void TransferWeapons(UnitType oldPrototype)
    {
        foreach (var weapon in m_weapons)
        {
            if (weapon == null)
                continue;
            // Prototype must already be the new type here, while the weapon still carries a type
            // from oldPrototype. A weapon found at States[1].Weapons[0] of the old record gets
            // States[1].Weapons[0] of the new one; one that isn't found keeps its type.
            var state = oldPrototype.States.FindLastIndex(candidate => candidate.Weapons?.Contains(weapon.Prototype) == true);
            if (state < 0)
                SCDebug.Error("Weapon is not found");
            else
                weapon.SetWeaponType(Prototype.States.GetValueEx(state).Weapons.GetValueEx(oldPrototype.States[state].Weapons.IndexOf(weapon.Prototype)));
        }
    }

    private readonly record struct ClientUnitWeaponInitiateInfo(WeaponType WeaponType, ClientUnitWeaponStateOwnership StateOwnership);
}
