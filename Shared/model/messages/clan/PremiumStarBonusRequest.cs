/*
 * Carries one flag, StarBonus, under the PREMIUM_STAR_BONUS_REQUEST type code.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class PremiumStarBonusRequest : Message
{
    public override int Type => MessageTypes.PREMIUM_STAR_BONUS_REQUEST;

    public bool StarBonus { get; set; }
}
