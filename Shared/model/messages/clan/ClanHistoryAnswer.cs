using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanHistoryAnswer : ConfirmationMessage
{
    public override int Type => 2060;

    public List<ClanHistory> History { get; set; }
}
