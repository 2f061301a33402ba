namespace com.stonecrow.vyr.messages.achievements;

public partial class AchievementStatisticsAnswer : ConfirmationMessage
{
    public override int Type => 1821;

    public OrderedDictionary<int, int> Values { get; set; }
}
