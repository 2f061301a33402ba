/*
 * Joins a battle's results, its video details and an int-to-int PlayerRank map in one record.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class BattleVideoInfo : PlainRecord
{
    public PublicBattleResults BattleResult { get; set; }
    public VideoInfo VideoInfo { get; set; }
    public OrderedDictionary<int, int> PlayerRank { get; set; }
}
