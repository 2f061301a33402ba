/*
 * Carries one flag, ShowPremium, under the PREMIUM_SHOW_REQUEST type code.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class PremiumShowRequest : Message
{
    public override int Type => MessageTypes.PREMIUM_SHOW_REQUEST;

    public bool ShowPremium { get; set; }
}
