/*
 * Gives a battle its entry points for handling GAI commands. The void methods here return without
 * touching the battle, and the two that promise a value throw NotImplementedException.
 */
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class GAIAct
{
    public static void process(Battle battle, bool fullProcess)
    {
    }

    public static void processCommands(Battle battle)
    {
    }

    public static void goTo(Battle battle, int markup, int tickAdd)
    {
    }

    public static void goToDomination(Battle battle, GAICommandDomination cmd)
    {
    }

    public static void verifyCommands(Battle battle)
    {
    }

    public static GAI copyGaiCommands(GAI gai) => throw new NotImplementedException();

    /// <summary>
    /// Throws before giving an answer, so a caller can't mistake the outcome for false.
    /// </summary>
    public static bool needIgnoreAICommand(Battle battle, GAICommand c, int index) => throw new NotImplementedException();

    public static void transformAICommand(Battle battle, GAICommand c)
    {
    }

    public static void rolloutDialogs(Battle battle)
    {
    }
}
