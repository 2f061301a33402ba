using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallAnswer : ConfirmationMessage
{
    public override int Type => 2003;

    public ClanCall Call { get; set; }
}
