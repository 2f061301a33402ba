using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.authorization;

public partial class BindSocialProfileAnswer : ConfirmationMessage
{
    public override int Type => 703;

    public PublicProfile Profile { get; set; }
}
