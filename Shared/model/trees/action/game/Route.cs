using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class Route : GAIIndexNode
{
    public override int EntityType => 1557;

    protected override OrderedDictionary<int, List<GAICommand>> getConfigs(BlackBoard board) => board.Routes;
}
