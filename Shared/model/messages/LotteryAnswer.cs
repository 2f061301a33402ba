/*
 * Answers lottery request 2400 as type 2401, with the items, a date and the free attempts left.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class LotteryAnswer : ConfirmationMessage
{
    public override int Type => 2401;

    public int FreeAttemptsLeft { get; set; }
    public DateTime LotteryDate { get; set; }
    public List<LotteryItem> LotteryItems { get; set; }
}
