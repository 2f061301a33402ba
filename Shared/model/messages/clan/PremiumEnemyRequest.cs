/*
 * Sends the show-enemy choice; an unset flag means false.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class PremiumEnemyRequest : Message
{
    public override int Type => MessageTypes.PREMIUM_ENEMY_REQUEST;

    public bool ShowEnemy { get; set; }
}
