/*
 * Checks a weapon and a position but changes nothing in the battle when it runs. The check still
 * matters for scripts: the weapon must belong to some unit state or building level of the side.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandExplosion : GAICommand
{
    public override int EntityType => 1121;

    public int Weapon { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(isCarried(battle.Sides[SideId]), "Invalid weapon = ", Weapon);
        GAICheck.place(battle, X, Y);
        return -1;
    }

    /// <summary>Scripts may still contain it, but it has no effect.</summary>
    public override void execute(Battle battle)
    {
    }

    private bool isCarried(BattleSide side)
    {
        // Weapons may be null for a state or level; the empty list stands in, as SelectMany would
        // otherwise throw while walking the result.
        IEnumerable<WeaponType> ofUnits = side.UnTypes.Values.SelectMany(type => type.States).SelectMany(state => state.Weapons ?? []);
        IEnumerable<WeaponType> ofBuildings = side.BuTypes.Values.SelectMany(type => type.Levels).SelectMany(level => level.Weapons ?? []);
        return ofUnits.Concat(ofBuildings).Any(weapon => BattleAct.compareTypeId(weapon.Id, Weapon, false));
    }
}
