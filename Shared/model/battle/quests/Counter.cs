/*
 * Keeps a count in two widths, of which the battle's rule version selects one for both reading and
 * writing. Battles before RulesSince.WideCounters use Amount, later ones AmountInt, and the other
 * field is left untouched.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>Counts events of a mission. Read and write the count through the two operations.</summary>
public sealed partial class Counter : StoneCrowSerializable
{
    public const sbyte TYPE_ANY = 0;
    public const sbyte TYPE_CATEGORY = 1;
    public const sbyte TYPE_EXACT = 2;

    public sbyte Amount { get; set; }
    public int AmountInt { get; set; }
    public sbyte BuUn { get; set; } = -1;
    public int Id { get; set; }
    public int Subtype { get; set; }
    public sbyte Type { get; set; }

    public int getAmountVersionable(Battle battle) => battle.Version < RulesSince.WideCounters ? Amount : AmountInt;

    public void setAmountVersionable(Battle battle, int amount)
    {
        if (battle.Version >= RulesSince.WideCounters)
        {
            AmountInt = amount;
        }
        else
        {
            // Older rules keep the count in eight bits, so it ranges from -128 to 127.
            Amount = (sbyte)amount;
        }
    }

    public override string ToString() =>
        $"Counter{{id={Id}, bu_un={BuUn}, type={Type}, subtype={Subtype}, amount={Amount}}}";
}
