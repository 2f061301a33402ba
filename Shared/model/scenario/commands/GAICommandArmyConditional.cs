/*
 * Orders units for a side when the living units outside its alliance reach a given number, counted
 * in all, by category or by type. The counts lie in the alliance's EnemyArmy, which the commands
 * of that alliance share. execute renews them if they are too old, compares them with Amount and
 * only then calls GAIAct.orderUnits.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandArmyConditional : GAICommand
{
    public override int EntityType => 1172;

    public sbyte Amount { get; set; }
    public sbyte Base { get; set; }
    public int Subtype { get; set; }
    public sbyte Type { get; set; }
    public GAIUnitSet[] Units { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandArmyConditional copy = (GAICommandArmyConditional)base.cloneMe();
        // The memberwise copy still shares the array with the script's command, so it gets its own
        // before a battle changes it.
        copy.Units = GAICopy.of(Units);
        return copy;
    }

    /// <summary>
    /// Ticks for which a census is reused: one taken at tick 1000 still serves at 1200 and is
    /// renewed from 1201 on.
    /// </summary>
    private const int CensusInterval = 200;

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Type >= 0, "Invalid type = ", Type);
        GAICheck.that(Subtype >= 0, "Invalid subtype = ", Subtype);
        GAICheck.that(Amount >= 0, "Invalid amount = ", Amount);
        GAICheck.that(Base >= -1, "Invalid base = ", Base);
        GAICheck.units(battle, battle.Sides[SideId], Units);
        return Base;
    }

    public override void execute(Battle battle)
    {
        BattleSide side = battle.Sides[SideId];
        BattleAlliance alliance = battle.Alliances[side.Alliance];
        EnemyArmyConditional army = alliance.EnemyArmy ??= new EnemyArmyConditional();
        // Tick 0 stands for a census not yet taken, so a new record is filled before it is read.
        if (army.Tick == 0 || army.Tick < battle.GlobalTick - CensusInterval)
        {
            count(battle, side.Alliance, army);
        }

        if (isReached(army))
        {
            GAIAct.orderUnits(battle, side, Base, Units);
        }
    }

    /// <summary>
    /// A category or type without living units has no key and fails even for Amount 0, whereas
    /// TYPE_ANY with Amount 0 is reached at once.
    /// </summary>
    private bool isReached(EnemyArmyConditional army) => Type switch
    {
        Counter.TYPE_ANY => army.Amount >= Amount,
        Counter.TYPE_CATEGORY => army.AmountsByCategory.TryGetValue(Subtype, out int count) && count >= Amount,
        Counter.TYPE_EXACT => army.AmountsById.TryGetValue(Subtype, out int count) && count >= Amount,
        _ => false,
    };

    private static void count(Battle battle, sbyte alliance, EnemyArmyConditional army)
    {
        army.Tick = battle.GlobalTick;
        army.Amount = 0;
        // The dictionaries are reused, so without clearing them the new census would add to the
        // old one.
        army.AmountsByCategory.Clear();
        army.AmountsById.Clear();
        foreach (BattleSide side in battle.SidesOrdered)
        {
            if (side.Alliance == alliance)
            {
                continue;
            }

            foreach (Unit un in side.Units)
            {
                if (un is { Life: > 0 })
                {
                    army.Amount++;
                    add(army.AmountsByCategory, un.UnType.Category);
                    // Only the last two digits of the type id form the key: ids 312 and 512 both
                    // count under 12, and Subtype is compared with that key.
                    add(army.AmountsById, un.UnType.Id % 100);
                }
            }
        }
    }

    private static void add(OrderedDictionary<int, int> amounts, int key) =>
        amounts[key] = amounts.GetValueOrDefault(key) + 1;
}
