/*
 * Sells mines and shares them out between ground and water layers. execute first prices and tests
 * the mines, then sorts the living layers by kind. For each kind that has both mines and layers,
 * plan adds the mines to a MineLayingSet and books their price; the set is a running one of the
 * same group or comes from begin. Gold, mines and sets stay untouched until all tests have passed.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>
/// Buys mines and gives them to the units that are to lay them. Mines for which no such unit is named are neither placed
/// nor paid.
/// </summary>
public partial class AICommMineLay : AIComm
{
    private const sbyte OnGround = 2;
    private const sbyte OnWater = 4;

    public override int Type => 5305;

    public MineSetItem[] Mines { get; set; }
    public int[] Units { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        // All mines are tested before any unit is looked at, so one bad mine stops the whole
        // order.
        short result = checkMines(battle, side, out int groundPrice, out int waterPrice);
        if (result != SUCCESS)
        {
            return result;
        }

        result = findUnits(battle, side, Units, out List<Unit> units);
        if (result != SUCCESS)
        {
            return result;
        }

        List<Unit> onGround = findLayers(units, UnitType.UNIT_ID_ARMADILLO);
        List<Unit> onWater = findLayers(units, UnitType.UNIT_ID_CAYMAN);
        if (onGround.Count + onWater.Count == 0)
        {
            return ERROR_NC_MINE_NO_ONE;
        }

        // A price of zero stands for no mines of that kind. With 200 for ground, 150 for water and
        // only ground layers, just the 200 is spent.
        bool forGround = groundPrice != 0 && onGround.Count > 0;
        bool forWater = waterPrice != 0 && onWater.Count > 0;
        // The flag is cleared after the first match, so no kind is planned or paid twice. New sets
        // are begun only after the loop, because begin adds to the very collection that is being
        // walked through.
        foreach (MineLayingSet set in side.MineLayingSets)
        {
            if (forGround && isOf(set, OnGround, onGround))
            {
                plan(battle, side, set, groundPrice);
                forGround = false;
            }
            else if (forWater && isOf(set, OnWater, onWater))
            {
                plan(battle, side, set, waterPrice);
                forWater = false;
            }
        }

        if (forGround)
        {
            plan(battle, side, begin(battle, side, OnGround, onGround), groundPrice);
        }

        if (forWater)
        {
            plan(battle, side, begin(battle, side, OnWater, onWater), waterPrice);
        }

        return SUCCESS;
    }

    /// <summary>
    /// The unit type decides who lays what; other units in the order are ignored.
    /// </summary>
    private static List<Unit> findLayers(List<Unit> units, int typeId) =>
        units.FindAll(un => un.Life >= 1 && BattleAct.compareTypeId(un.UnType.Id, typeId, false));

    /// <summary>
    /// The same units in any order match: 1 and 2 fit 2 and 1, but a third layer makes it another
    /// group with a set of its own.
    /// </summary>
    private static bool isOf(MineLayingSet set, sbyte category, List<Unit> layers) =>
        set.Category == category && set.Units.Count == layers.Count && set.Units.TrueForAll(layers.Contains);

    private static MineLayingSet begin(Battle battle, BattleSide side, sbyte category, List<Unit> layers)
    {
        var set = new MineLayingSet { Category = category, Units = layers };
        foreach (Unit un in layers)
        {
            // A unit that is laying mines already keeps its task and only gets one more set.
            // Others are sent to work at the place where they stand.
            if (un.Task != Unit.TASK_MINE_LAYING)
            {
                UnitAct.sendToWork(battle, un, un.X, un.Y, Unit.TASK_WAIT, UnitTaskType.MINE);
            }

            un.MineLayingSets.Add(set);
            UnitOrders.acknowledge(battle, un);
        }

        // Registered with the side, so that a later order for the same group finds this set
        // through isOf.
        side.MineLayingSets.Add(set);
        return set;
    }

    private short checkMines(Battle battle, BattleSide side, out int groundPrice, out int waterPrice)
    {
        // A long list could cost more than an int holds.
        long ground = 0;
        long water = 0;
        // The prices stay zero on an early return and are filled in only once the gold is known to
        // suffice.
        groundPrice = 0;
        waterPrice = 0;
        foreach (MineSetItem item in Mines ?? [])
        {
            // An empty entry and an unknown id end alike, as a null type. After this loop each id
            // is known to resolve, which checkCells and plan rely on.
            MineType type = item == null ? null : BattleAct.getEntityOrNull(battle, side.MineTypes, item.MineId, side);
            if (type == null)
            {
                return ERROR_MINE_INVALID;
            }

            ground += type.Category == OnGround ? type.Price : 0;
            water += type.Category == OnGround ? 0 : type.Price;
        }

        // Gold must cover both kinds together, before it is known which of them have layers.
        if (side.Gold < ground + water)
        {
            return ERROR_NC_NOT_ENOUGH_MONEY_COMMON;
        }

        // The sum is now no more than the side's gold, so the casts lose nothing as long as no
        // price is negative.
        groundPrice = (int)ground;
        waterPrice = (int)water;
        return checkCells(battle, side);
    }

    /// <summary>
    /// Each cell must lie inside the map, be set in the Dark layer of the side's alliance, and have
    /// the ground that suits the mine. The bounds come first, since the later tests use the cell as
    /// an index.
    /// </summary>
    private short checkCells(Battle battle, BattleSide side)
    {
        foreach (MineSetItem item in Mines ?? [])
        {
            if (!CheckAndCalc.isInside(battle.Map, item.CellX, item.CellY))
            {
                return ERROR_NC_MINE_NON_PASSED;
            }

            if (!FogAct.isSet(battle.Alliances[side.Alliance].Dark, item.CellX, item.CellY))
            {
                return ERROR_NC_MINE_DARKED;
            }

            MineType type = BattleAct.getEntity(battle, side.MineTypes, item.MineId, side);
            sbyte ground = type.Category == OnGround ? BattleCell.PASS_GROUND : BattleCell.PASS_WATER;
            // Cells are stored by row, so Y comes before X.
            if (battle.Map.Cells[item.CellY][item.CellX].Pass != ground)
            {
                return ERROR_NC_MINE_NON_PASSED;
            }
        }

        return SUCCESS;
    }

    /// <summary>Adds the mines of the order that suit the set, and pays for them.</summary>
    private void plan(Battle battle, BattleSide side, MineLayingSet set, int price)
    {
        // Mines can't be null here: plan is called only with a price other than zero, which takes
        // at least one entry.
        foreach (MineSetItem item in Mines)
        {
            // Two yes-or-no answers are compared: a water mine goes to a water set and any other
            // mine to a ground set. The rest is left for the call with the other set, if there is
            // one.
            if (BattleAct.compareTypeId(item.MineId, MineType.MINE_TYPE_WATER, false) == (set.Category == OnWater))
            {
                MineType type = BattleAct.getEntity(battle, side.MineTypes, item.MineId, side);
                set.Mines.Add(new MineLaying
                {
                    Type = type,
                    X = item.CellX,
                    Y = item.CellY,
                    Mine = UnitAct.createMine(battle, side, type, item.CellX, item.CellY, false),
                });
            }
        }

        // Booked once for the whole kind, with the sum from checkMines, not mine by mine.
        book(battle, side, -price);
    }
}
