/*
 * Keeps the economy values of one side together with reusable arrays of unit and building records.
 * Uncount and Bucount say how many records at the front are valid, and ToString prints just those.
 * Before filling more records than an array holds, call validateUnits or validateBuildings; they
 * make room but leave the counts to the caller.
 */
using System.Text;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>One side in a digest. Records beyond the counts are left over from earlier digests.</summary>
public sealed partial class CRCInfoSide : StoneCrowSerializable
{
    public const int UN_COUNT_INIT = 50;
    public const int BU_COUNT_INIT = 25;
    /// <summary>
    /// The steps must stay above 0, or the loop in enlarged would not end.
    /// </summary>
    public const int UN_COUNT_INC = 15;
    public const int BU_COUNT_INC = 10;

    public CRCInfoSide()
    {
        Units = enlarged<CRCInfoUnit>([], UN_COUNT_INIT, UN_COUNT_INIT);
        Buildings = enlarged<CRCInfoBuilding>([], BU_COUNT_INIT, BU_COUNT_INIT);
    }

    public int Bucount { get; set; }
    public CRCInfoBuilding[] Buildings { get; set; }
    public int Cp { get; set; }
    public int Cptotal { get; set; }
    public int Endemand { get; set; }
    public int Ensupply { get; set; }
    public int Gold { get; set; }
    public int Id { get; set; }
    public int Idee { get; set; }
    public int Income { get; set; }
    public int Uncount { get; set; }
    public CRCInfoUnit[] Units { get; set; }

    public void validateUnits(int un_count) => Units = enlarged(Units, un_count, UN_COUNT_INC);

    public void validateBuildings(int bu_count) => Buildings = enlarged(Buildings, bu_count, BU_COUNT_INC);

    public override string ToString()
    {
        var text = new StringBuilder();
        text.Append($"CRCInfoSide {{id={Idee}, gold={Gold}, income={Income}, ensupply={Ensupply}, endemand={Endemand}, ");
        text.Append($"cp={Cp}, cptotal={Cptotal}, uncount={Uncount}, bucount={Bucount}, units :");
        text.AppendJoin("", Units.Take(Uncount)).Append(", buildings :").AppendJoin("", Buildings.Take(Bucount));
        return text.Append("} ").ToString();
    }

    /// <summary>
    /// Returns the same array if it is long enough, so arrays never shrink. Otherwise it grows by
    /// whole steps: 51 units in an array of 50 give 65, and 66 then give 80. Old records move over
    /// as the same objects, and the new slots are filled so that callers find no null.
    /// </summary>
    private static T[] enlarged<T>(T[] records, int count, int step)
        where T : new()
    {
        int length = records.Length;
        if (length >= count)
        {
            return records;
        }

        while (length < count)
        {
            length += step;
        }

        T[] larger = new T[length];
        records.CopyTo(larger, 0);
        for (int i = records.Length; i < length; i++)
        {
            larger[i] = new T();
        }

        return larger;
    }
}
