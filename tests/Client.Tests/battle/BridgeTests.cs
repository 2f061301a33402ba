/*
 * Checks the bridge between the battle model and its view: which command hooks the view leaves
 * unanswered, and how model coordinates map to world points and cells.
 */
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.scenes.battle.logicservice;
using com.stonecrow.vyr.scenes.battle.utils;

namespace Client.Tests.battle;

public class BridgeTests
{
    /// <summary>
    /// A method still declared by `CommandAdd` is one that `ClientCommandAdd` does not override. A
    /// new public hook therefore fails here until it is overridden or added to this sorted list.
    /// </summary>
    [Fact]
    public void The_view_answers_every_hook_of_the_model_that_has_something_to_show() => Assert.Equal(
        ["BuildingOccupationChanged", "CRC", "ExecutionLags", "FlagVisible", "PvEBattleFinish", "PvPBattleFinish", "UnitOccupationChanged"],
        typeof(ClientCommandAdd).GetMethods().Where(hook => hook.DeclaringType == typeof(CommandAdd)).Select(hook => hook.Name.Replace("addCommand", "")).Order());

    /// <summary>
    /// World is (logic + 50) / 100, so -51 gives -0.01. The model's cell cuts that toward zero, to
    /// 0, while the floor cell rounds down, to -1.
    /// </summary>
    [Theory]
    [InlineData(0, 0.5f, 0, 0)]
    [InlineData(49, 0.99f, 0, 0)]
    [InlineData(50, 1, 1, 1)]
    [InlineData(-51, -0.01f, 0, -1)]
    [InlineData(-150, -1, -1, -1)]
    public void The_model_counts_hundredths_from_the_middle_of_the_first_cell(int logic, float world, int modelsCell, int cell)
    {
        var point = BattleMap3DUtils.LogicPointToWorldPoint(logic, logic);

        Assert.Equal(world, point.X, 0.001f);
        Assert.Equal(logic, BattleMap3DUtils.WorldPointToLogicPoint(point).y);
        Assert.Equal((modelsCell, cell), (BattleMap3DUtils.CellUnderLogicPoint(logic, logic).x, BattleMap3DUtils.FloorCellUnderLogicPoint(logic, logic).x));
    }
}
