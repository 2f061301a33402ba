using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class TroopCuteIndex : GAIIndexNode
{
    public override int EntityType => 1573;

    protected override OrderedDictionary<int, List<GAICommand>> getConfigs(BlackBoard board) => board.TroopCutes;
}
