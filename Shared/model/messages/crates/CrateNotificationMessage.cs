/*
 * Reports the outcome of a crate opening: the item, token and bonus amounts, free attempts left
 * and the lottery date.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class CrateNotificationMessage : OutgoingMessage
{
    /// <summary>
    /// Zero means success, so a Status left at its default reads as confirmed; a failure has to be
    /// set explicitly.
    /// </summary>
    public const sbyte STATUS_CONFIRMED = 0;
    public const sbyte STATUS_PRICE_INCORRECT = 1;
    public const sbyte STATUS_NOT_ENOUGH_MONEY = 2;
    public const sbyte STATUS_TOO_SOON = 3;
    public const sbyte STATUS_ADS_NOT_WATCHED = 4;
    public const sbyte STATUS_UNEXPECTED = 5;

    public override int Type => MessageTypes.CRATE_NOTIFICATION;

    public LotteryItem Item { get; set; }
    public int CrateType { get; set; }
    /// <summary>
    /// Declared here and takes the STATUS_ codes above.
    /// </summary>
    public sbyte Status { get; set; }
    public int Tokens { get; set; }
    public int Bonus { get; set; }
    public int FreeAttemptsLeft { get; set; }
    public DateTime LotteryDate { get; set; }
    [Text(TextKind.Hidden)] public Goods Goods { get; set; }
}
