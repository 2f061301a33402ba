/*
 * Carries amounts of credits and gold together with a date.
 */
namespace com.stonecrow.vyr.entities;

public partial class AdsInfo : StoneCrowSerializable
{
    public DateTime AdsDt { get; set; }
    public int Credits { get; set; }
    public int Gold { get; set; }
}
