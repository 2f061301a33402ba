/*
 * Notifies of a crate's outcome: the item, goods, bonus, tokens and free attempts left.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class CrateNotificationMessage : OutgoingMessage
{
    public override int Type => 2405;

    public int Bonus { get; set; }
    public int CrateType { get; set; }
    public int FreeAttemptsLeft { get; set; }
    public Goods Goods { get; set; }
    public LotteryItem Item { get; set; }
    public DateTime LotteryDate { get; set; }
    /// <summary>
    /// Declared here and not inherited from ConfirmationMessage, so there is no Confirm.
    /// </summary>
    public sbyte Status { get; set; }
    public int Tokens { get; set; }
}
