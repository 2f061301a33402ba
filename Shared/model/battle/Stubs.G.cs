using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    public static void think(Battle battle, Unit un) { }
    public static void thinkFastResponse(Battle battle, Unit un) { }
    public static void shiftFastRespondedUnit(Battle battle, Unit un) { }
    public static void processScenario(Battle battle, Unit un) { }
    public static bool objAlive(Battle battle, Dynamic obj) => throw new NotImplementedException();
    public static bool objVisible(Battle battle, Dynamic obj, sbyte alliance) => throw new NotImplementedException();
    public static void setUnDistanceAndUndergo(Battle battle, Unit un) { }
    public static bool checkDestination(Battle battle, Unit un, int objIndex) => throw new NotImplementedException();
    public static void checkRoutePoint(Battle battle, Unit un) { }
    public static bool checkCaravanGather(Battle battle, GAIAttackInfo attack) => throw new NotImplementedException();
    public static void caravanGatherClear(Battle battle, GAIAttackInfo attack) { }
    public static bool caravanDispersal(Battle battle, List<Unit> units, int routePos, GAICoordinate coord) => throw new NotImplementedException();
    public static void removeUnitFromAttack(Battle battle, Unit un) { }
    public static bool startMoving(Battle battle, Unit un) => throw new NotImplementedException();
    public static bool thinkOfObstacle(Battle battle, Unit un, Dynamic obstacle) => throw new NotImplementedException();
    public static void thinkOfOrientDest(Battle battle, Unit un) { }
    public static void thinkFlight(Battle battle, Unit un) { }
    public static void checkPathOptimalWhileObjClose(Battle battle, Unit un) { }
    public static int calcUnitBaseDistance(Battle battle, Unit un) => throw new NotImplementedException();
    public static int calcStatBaseDistance(Battle battle, Unit un) => throw new NotImplementedException();
    public static void giveSiegeModeCommand(Battle battle, Unit un, int spec) { }
    public static void processSiegeMode(Battle battle, Unit un) { }
    public static void trySiegeTransform(Battle battle, Unit un) { }
    public static void startSiegeTransform(Battle battle, Unit un) { }
    public static void seizeFire(Battle battle, Unit un) { }
    public static void verifyGAISiege(Battle battle, Unit un) { }
    public static void verifyGrenadeerSiege(Battle battle, Unit un) { }
    public static void verifySubmarineSiege(Battle battle, Unit un) { }
    public static bool verifySniperSiege(Battle battle, Unit un) => throw new NotImplementedException();
    public static bool verifySniperStandUp(Battle battle, Unit un, bool log) => throw new NotImplementedException();
    public static bool verifyAirSiege(Battle battle, Unit un) => throw new NotImplementedException();
    public static bool tryToJump(Battle battle, Unit un, int jumpDist, int distance) => throw new NotImplementedException();
}
