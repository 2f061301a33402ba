/*
 * Asks for the reward of one daily, chosen by DailyType.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.daily;

public partial class DailyRewardRequest : Message
{
    public override int Type => MessageTypes.DAILY_REWARD_REQUEST;

    public DailyType DailyType { get; set; }
}
