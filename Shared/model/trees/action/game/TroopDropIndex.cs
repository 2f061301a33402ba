using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class TroopDropIndex : GAIIndexNode
{
    public override int EntityType => 1575;

    protected override OrderedDictionary<int, List<GAICommand>> getConfigs(BlackBoard board) => board.TroopDrops;
}
