/*
 * Checks three helpers for authored battles: the list of types that scripts may contain, the
 * copying of a side for a script, and the reader of packed tables. Each test builds its small
 * input by hand and needs no engine.
 */
using com.stonecrow.common.network;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;
using com.stonecrow.vyr.scenes.battle.map.ember;
using com.stonecrow.vyr.scenes.battle.map.gai;

namespace Client.Tests.battle;

public class AuthoringTests
{
    [Fact]
    public void Scripts_know_the_kinds_of_buildings_first_and_then_the_commands()
    {
        var kinds = GAIHelper.GetGAIExtraTypes();

        // The order of the first two is fixed; the commands may follow in any order, and others
        // may stand among them.
        Assert.Equal([typeof(GAIBuildingConstr), typeof(GAIBuildingUpgrade)], kinds[..2]);
        Assert.All([typeof(GAICommandBuilding), typeof(GAICommandQuest), typeof(GAICommandWall)], command => Assert.Contains(command, kinds[2..]));
    }

    [Theory]
    [InlineData(5, new[] { 2, 5 })]
    [InlineData(6, new[] { 2 })]
    public void A_side_is_copied_with_types_of_its_own_if_the_script_has_work_for_it(int copyId, int[] sideIds)
    {
        // The side is part of an id, in millions: copied from side 2 to side 5, unit 2,000,017
        // becomes 5,000,017. The weapon's bare 17 gets the same prefix.
        var unit = new UnitType { Id = 2_000_017, States = [new() { Id = 2_000_001, Weapons = [new() { Id = 17 }] }] };
        List<BattleSide> sides = [new() { Id = 2, UnTypes = new() { [unit.Id] = unit }, BuTypes = [], MineTypes = [] }];
        var battle = new Battle { Alliances = [new() { Sides = sides }], Gai = new() { Commands = [new GAICommandGatherPoint { SideId = 5 }] } };

        BattleStarter.TryCopySide(battle, 2, copyId);

        Assert.Equal(sideIds, sides.Select(side => side.Id));
        // With id 6 no command asks for the side, nothing is copied, and this check passes over an
        // empty sequence.
        Assert.All(sides.Skip(1), copy => Assert.Equal(5_000_017, copy.UnTypes[5_000_017].States[0].Weapons[0].Id));
        // The source keeps its id, so the copy must not share its types.
        Assert.Equal(2_000_017, unit.Id);
    }

    [Fact]
    public void Packed_tables_are_read_past_headers_padding_and_remainders()
    {
        byte[] packed =
        [
            9, 9,
            1, 0, 0, 0, 13, 0, 3, 4, 9, 9, /* one table, whatever the count */ 9, 0, 4, 0, 2, 1, 255, /* remainder */ 9,
            0, 0, 0, 0, 19, 0, 4, 2, 9, 9, 9, /* padded */ 9, 0, 4, 0, 1, 2, 9, /* plain */ 9, 0, 3, 0, 1, 3,
            0, 0, 0, 0, 5, 0, 0, 0, 9, 9,
            1, 0, 0, 0, 14, 0, 3, 1, 9, 9, 9, 0, 6, 0, 1, 0, 0, 1, 2,
        ];

        var tables = new BattleDataLoader(new ClientByteBuffer(packed));

        // The fourth entry is null and not an empty list. The slice leaves entries after it
        // unchecked.
        Assert.Equal([[1, -1], [2], [3], null!], tables.MiscData[..4]);
        Assert.Equal([[258]], tables.MintData);
    }
}
