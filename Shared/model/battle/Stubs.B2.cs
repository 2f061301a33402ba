/*
 * Declares the training, dispersal, airport and weapon methods of BuildingAct with bodies that do
 * no work. Void methods leave building, queue and units untouched, and methods with a result throw
 * NotImplementedException. A sequence of the void calls therefore runs through without effect, up
 * to the first call that needs an answer.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class BuildingAct
{
    public static void processUnitTrain(Battle battle, Building bu)
    {
    }

    public static void startUnitTrain(Battle battle, Building bu, List<QueueElement> queue, bool freeSlot)
    {
    }

    public static void processUnitMoveOut(Battle battle, Building bu)
    {
    }

    /// <summary>
    /// Throws rather than answering false, so a caller cannot take the exit for blocked.
    /// </summary>
    public static bool verifyExit(Battle battle, Building bu) => throw new NotImplementedException();

    public static void startDispersal(Battle battle, Building bu)
    {
    }

    public static void checkDispersalCell(Battle battle, Building bu, int xe, int ye)
    {
    }

    public static void giveDispersalTask(Battle battle, Building bu, Unit un, int x, int y)
    {
    }

    /// <summary>
    /// The queue keeps its length: adding 5 to a queue of 2 elements leaves 2, for both values of
    /// atBeginning.
    /// </summary>
    public static void addToQueue(Battle battle, Building bu, List<QueueElement> queue, UnitType unType, int count, bool atBeginning)
    {
    }

    /// <summary>
    /// Throws instead of returning a number of removed units, and the queue stays as it was.
    /// </summary>
    public static int removeFromQueue(Battle battle, Building bu, List<QueueElement> queue, UnitType unType, int count) => throw new NotImplementedException();

    /// <summary>
    /// Nothing goes back to the queue, even with backToQueue set.
    /// </summary>
    public static void clearUnitTrain(Battle battle, Building bu, bool backToQueue)
    {
    }

    public static void clearUnitMoveOut(Battle battle, Building bu)
    {
    }

    public static bool canBarracksProduceUnit(Building bu, UnitType unType) => throw new NotImplementedException();

    public static int calcBarracksTrainTime(Building bu, UnitType unType) => throw new NotImplementedException();

    /// <summary>
    /// Gives no Building and no null; findBarracksToCancel does the same, so code that handles a
    /// missing barracks is not reached.
    /// </summary>
    public static Building findBarracksToBuy(Battle battle, BattleSide side, UnitType unType) => throw new NotImplementedException();

    public static Building findBarracksToCancel(Battle battle, BattleSide side, UnitType unType) => throw new NotImplementedException();

    /// <summary>
    /// Throws before a slot is looked at or reserved, for training and for landing planes alike.
    /// </summary>
    public static AirportSlot findAirportSlot(Battle battle, Building bu, bool isTraining, Unit un, sbyte type) => throw new NotImplementedException();

    public static void setAirportTypePreferred(Battle battle, Building airport)
    {
    }

    public static bool findPlaneForSlot(Battle battle, Building airport, AirportSlot slot) => throw new NotImplementedException();

    public static void sendPlaneToNewSlot(Battle battle, Unit plane)
    {
    }

    /// <summary>
    /// Does not go on to checkEnemy, rotate or any other method here, so each of them runs only
    /// when it is called directly.
    /// </summary>
    public static void processWeapons(Battle battle, Building bu)
    {
    }

    public static void processWeaponsNoEnergy(Battle battle, Building bu)
    {
    }

    public static void checkEnemy(Battle battle, Building bu, int pos)
    {
    }

    /// <summary>
    /// The target is not stored, so the weapon at objIndex keeps the one it had, also when target
    /// is null.
    /// </summary>
    public static void setEnemyWeapon(Battle battle, Building bu, int objIndex, Dynamic target)
    {
    }

    /// <summary>
    /// Throws for every objIndex, one outside the weapon array included, as the index is not used.
    /// </summary>
    public static bool checkDestination(Battle battle, Building bu, int objIndex) => throw new NotImplementedException();

    public static void rotate(Battle battle, Building bu, int objIndex)
    {
    }

    public static void addCommandBuildingWeaponTargeting(Battle battle, Building bu, Weapon weapon, Dynamic target)
    {
    }

    /// <summary>
    /// The silo keeps its missile state, and destroyNuclearMissile leaves it alone as well.
    /// </summary>
    public static void removeNuclearMissileAfterShooting(Battle battle, Building silo)
    {
    }

    public static void destroyNuclearMissile(Battle battle, Building silo)
    {
    }

    public static void warnNearbyFriends(Battle battle, Building bu)
    {
    }

    public static void generateShotDamage(Battle battle, Building bu, Bullet b, int perc, bool preciseHit)
    {
    }

    public static void generateMineDamage(Battle battle, Building bu, Mine m, int perc)
    {
    }

    /// <summary>
    /// With an empty body, b and m may both be null; neither is read.
    /// </summary>
    public static void generateBasicDamage(Battle battle, Building bu, int damage, short shellType, Bullet b, Mine m)
    {
    }

    public static void explodeMines(Battle battle, Building bu)
    {
    }
}
