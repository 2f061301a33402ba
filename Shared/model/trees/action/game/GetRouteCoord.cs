using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.bt.variable;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class GetRouteCoord : GameActionNode
{
    public override int EntityType => 1580;

    public SharedInt ConfigId { get; set; }
    public SharedInt CoordIdx { get; set; }
    public SharedInt Idx { get; set; }
    public SharedInt SaveX { get; set; }
    public SharedInt SaveY { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        Idx = tree.getSharedVariable(Idx);
        ConfigId = tree.getSharedVariable(ConfigId);
        CoordIdx = tree.getSharedVariable(CoordIdx);
        SaveX = tree.getSharedVariable(SaveX);
        SaveY = tree.getSharedVariable(SaveY);
    }

    /// <summary>Leaves the variables alone when there is no such point.</summary>
    public override void execute(BlackBoard board, BattleSide side)
    {
        List<GAICommand> routes = BlackBoard.getConfiguration(board.Routes, ConfigId);
        GAICoordinate[] points = routes != null && Idx.Value >= 0 && Idx.Value < routes.Count
            ? ((GAICommandRoute)routes[Idx.Value]).Coordinates
            : null;
        if (points != null && CoordIdx.Value >= 0 && CoordIdx.Value < points.Length)
        {
            SaveX.Value = points[CoordIdx.Value].X;
            SaveY.Value = points[CoordIdx.Value].Y;
        }
    }
}
