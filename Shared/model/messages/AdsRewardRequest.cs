/*
 * Reports an ad's Result together with its Placement and Provider codes.
 */
namespace com.stonecrow.vyr.messages;

public partial class AdsRewardRequest : Message
{
    public override int Type => 151;

    public string Placement { get; set; }
    public sbyte Provider { get; set; }
    public sbyte Result { get; set; }
}
