/*
 * Asks to open a crate, giving its type, price and ad result.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class CrateRequest : Message
{
    public override int Type => 2406;

    public sbyte AdsShowResult { get; set; }
    public int CrateType { get; set; }
    /// <summary>
    /// Together with RotateVelocity, describes how the spin begins.
    /// </summary>
    public LotteryItem ItemStart { get; set; }
    public int Price { get; set; }
    public float RotateVelocity { get; set; }
}
