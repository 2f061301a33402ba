/*
 * Asks to open a crate of a given type at a stated price, with an ad result, a starting item and a
 * rotation speed.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class CrateRequest : Message
{
    public override int Type => MessageTypes.CRATE_REQUEST;

    public int CrateType { get; set; }
    public int Price { get; set; }
    public sbyte AdsShowResult { get; set; }
    [Text(TextKind.Id)] public LotteryItem ItemStart { get; set; }
    public float RotateVelocity { get; set; }
}
