/*
 * Adds a copy of an existing side to a battle under another side id. TryCopySide copies the side,
 * moves the prototypes that PrototypesOf finds into the id range of the new side, and only then
 * rebuilds the type dictionaries, because RemapDictionary takes its keys from the changed ids.
 */
namespace com.stonecrow.vyr.scenes.battle.map.ember;

// For authors who put a battle together by hand.
public sealed partial class BattleStarter
{
    private const int CopyCapacity = 256 * 1024, CopyCapacityMax = 2 * 1024 * 1024;

    /// <summary>Gives a side a twin in its alliance, if the script has any work for it.</summary>
    public static void TryCopySide(Battle battle, int sourceSideId, int copySideId)
    {
        // Without a script, an enabled command for the new side or a source side, the battle stays
        // as it was.
        if (battle.Gai?.Commands.Exists(command => command.Enabled == 1 && command.SideId == copySideId) != true
            || FindSide(battle, sourceSideId) is not { } source)
            return;
        var copy = SerializationHelpers.CopyEntity(source, CopyCapacity, CopyCapacityMax);
        copy.Id = copySideId;
        foreach (var prototype in PrototypesOf(copy))
            IdentityEntityBySide(prototype, copySideId);
        (copy.UnTypes, copy.BuTypes, copy.MineTypes) = (RemapDictionary(copy.UnTypes), RemapDictionary(copy.BuTypes), RemapDictionary(copy.MineTypes));
        battle.Alliances.First(alliance => alliance.Sides.Contains(source)).Sides.Add(copy);
    }

    private static IEnumerable<Entity> PrototypesOf(BattleSide side)
    {
        var states = side.UnTypes.Values.SelectMany(unit => unit.States);
        var levels = side.BuTypes.Values.SelectMany(building => building.Levels);
        return
        [
            .. side.UnTypes.Values, .. states, .. states.SelectMany(state => state.Weapons ?? []),
            .. side.BuTypes.Values, .. levels, .. levels.SelectMany(level => level.Weapons ?? []), .. side.MineTypes.Values,
        ];
    }

    /// <summary>
    /// The remainder drops the old side's share of the id. If TYPE_ID_DIAP were 1000, id 2005 would
    /// become 3005 for side 3.
    /// </summary>
    private static void IdentityEntityBySide(Entity prototype, int sideId) => prototype.Id = prototype.Id % Battle.TYPE_ID_DIAP + sideId * Battle.TYPE_ID_DIAP;

    private static OrderedDictionary<int, T> RemapDictionary<T>(OrderedDictionary<int, T> prototypes) where T : Entity =>
        new(prototypes.Values.Select(prototype => KeyValuePair.Create(prototype.Id, prototype)));
}
