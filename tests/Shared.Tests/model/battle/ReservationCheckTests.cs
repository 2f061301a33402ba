/*
 * Checks that validateCellSched compares the units on the map with the reserved cells in both
 * directions, and logs each mismatch and sets the error flag.
 */
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class ReservationCheckTests
{
    [Fact]
    public void FindsUnitsThatStandWhereTheyReservedNothing()
    {
        var field = new Field(".....", ".....", ".....");
        var un = field.Add(1, 1);
        field.Battle.GlobalTick++;
        BattleAct.validateCellSched(field.Battle);
        Assert.False(field.Battle.PathSchedErrorWritten);

        // Moving the unit by hand leaves its reservation behind, so one move gives two errors:
        // nothing on the reserved cell, and an unreserved unit on the crosscell of x 3, y 1.
        field.Battle.Map.Cells[1][1].Dynamic = null;
        field.Battle.Map.Cells[1][3].Crosscell.Dynamic = un;
        BattleAct.validateCellSched(field.Battle);

        Assert.True(field.Battle.PathSchedErrorWritten);
        Assert.Equal(
            [
                $"PathSchedError: version={Battle.VERSION_CURR}/True, sched id=1, category=1 not found on cell (1, 1)/0 on tick 101. "
                    + "Should be presented from 100 till -1. Battle id = 0",
                $"PathSchedError: version={Battle.VERSION_CURR}/True, cell dynamic id=1, category=1 not found in sched for cell (3, 1)/1 on tick 101. Battle id = 0",
            ],
            field.Log.Lines);
    }
}
