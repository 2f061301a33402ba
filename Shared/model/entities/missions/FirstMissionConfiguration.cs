/*
 * Packs the first battle with its own boosts and persons. Code that reads these through
 * ClientMissionConfigurable works with this class as well as with BaseConfiguration.
 */
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.descriptions;

namespace com.stonecrow.vyr.entities;

public partial class FirstMissionConfiguration : PlainRecord, ClientMissionConfigurable
{
    [Text(TextKind.Hidden)] public Battle Battle { get; set; }
    public int OwnSideId { get; set; }
    public BattleMissionDescription BattleDescription { get; set; }
    [Text(TextKind.Size)] public List<BoostType> Boosts { get; set; }
    [Text(TextKind.Size)] public List<Person> Persons { get; set; }
}
