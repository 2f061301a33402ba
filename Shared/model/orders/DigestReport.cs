/*
 * Builds one line of text from two digests of the same battle. create walks the own sides and
 * looks up each one's counterpart by Idee; addSide then compares the plain values and pairs units
 * and buildings through addObjects. Equal values are left out, except for the two checksums at the
 * end, which are written either way.
 */
using System.Text;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Says where two clients disagree. The own digest is called the server's, the other one the client's.</summary>
internal static class DigestReport
{
    public static string compare(int own, int theirs) => own + (own == theirs ? "=" : "!=") + theirs;

    public static string create(BattleSide side, CRCInfo own, CRCInfo theirs)
    {
        var text = new StringBuilder($"CRCVerification side={side.Id}({side.ProfileId})");
        // Shows when the digest names another side than the one it is compared for: "side=2(77) !=
        // 3; ".
        text.Append(side.Id == theirs.Side ? "; " : $" != {theirs.Side}; ");
        // The own sides lead, so a side that only the other digest has is not mentioned.
        foreach (CRCInfoSide details in own.Sides.Values)
        {
            text.Append($"SId {details.Idee}: ");
            CRCInfoSide other = theirs.Sides?.GetValueOrDefault(details.Idee);
            if (other == null)
            {
                text.Append("doesn't exist! ");
            }
            else
            {
                addSide(text, details, other);
            }
        }

        text.Append($"; ec {compare(own.CrcEconomic, theirs.CrcEconomic)}, tac {compare(own.CrcTactic, theirs.CrcTactic)}");
        return text.ToString();
    }

    private static void addSide(StringBuilder text, CRCInfoSide own, CRCInfoSide theirs)
    {
        addDifference(text, "res ", own.Gold, theirs.Gold);
        addDifference(text, "income ", own.Income, theirs.Income);
        addDifference(text, "cp ", own.Cp, theirs.Cp);
        addDifference(text, "cptotal ", own.Cptotal, theirs.Cptotal);
        addDifference(text, "ensup ", own.Ensupply, theirs.Ensupply);
        addDifference(text, "endem ", own.Endemand, theirs.Endemand);
        addDifference(text, "uncount ", own.Uncount, theirs.Uncount);
        addDifference(text, "bucount ", own.Bucount, theirs.Bucount);
        // The counts were compared above as they came; here they only limit how many records are
        // looked at, together with the array's length and the maximum.
        addObjects(
            text, "un", take(own.Units, own.Uncount, BattleSide.UNIT_MAX), take(theirs.Units, theirs.Uncount, BattleSide.UNIT_MAX),
            un => un.Idee, addUnit);
        addObjects(
            text, "bu", take(own.Buildings, own.Bucount, BattleSide.BU_MAX), take(theirs.Buildings, theirs.Bucount, BattleSide.BU_MAX),
            bu => bu.Idee, addBuilding);
    }

    private static void addDifference(StringBuilder text, string label, int own, int theirs)
    {
        if (own != theirs)
        {
            text.Append($"{label}{own}!={theirs}, ");
        }
    }

    /// <summary>The records in use. The count may be anything, as it comes from another client.</summary>
    private static List<T> take<T>(T[] records, int count, int max)
        where T : class =>
        [.. (records ?? []).Take(Math.Min(count, max)).Where(record => record != null)];

    /// <summary>
    /// Pairs records by id, whatever their position. With own units 4 and 7 against 7 and 9, un4 is
    /// missing on the client, un7 is compared and un9 is missing on the server. The list theirs is
    /// used up on the way, which take allows by making a new list.
    /// </summary>
    private static void addObjects<T>(
        StringBuilder text, string kind, List<T> own, List<T> theirs, Func<T, int> id, Action<StringBuilder, string, T, T> add)
    {
        foreach (T record in own)
        {
            string label = kind + id(record);
            int match = theirs.FindIndex(other => id(other) == id(record));
            if (match < 0)
            {
                text.Append(label + " doesn't exist on client, ");
                continue;
            }

            add(text, label, record, theirs[match]);
            // What is left after the loop is unknown to the own side. Removing also pairs repeated
            // ids one to one: a second own 7 needs a second 7 over there.
            theirs.RemoveAt(match);
        }

        foreach (T record in theirs)
        {
            text.Append($"{kind}{id(record)} doesn't exist on server, ");
        }
    }

    private static void addUnit(StringBuilder text, string label, CRCInfoUnit own, CRCInfoUnit theirs)
    {
        addDifference(text, label + " type ", own.Type, theirs.Type);
        // Both coordinates go into one entry, even if only one differs.
        if (own.X != theirs.X || own.Y != theirs.Y)
        {
            text.Append($"{label} coord ({own.X},{own.Y})!=({theirs.X},{theirs.Y}), ");
        }

        addDifference(text, label + " life ", own.Life, theirs.Life);
    }

    private static void addBuilding(StringBuilder text, string label, CRCInfoBuilding own, CRCInfoBuilding theirs)
    {
        addDifference(text, label + " type ", own.Type, theirs.Type);
        addDifference(text, label + " life ", own.Life, theirs.Life);
    }
}
