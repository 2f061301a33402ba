/*
 * Keeps the player's place in the guide and decides which step is due. TutorialCfg hands over the
 * table, which takes the player back to a main step. CheckActiveTutorialMeta looks up the step at
 * TutorialId, tests its condition and puts the result in ActiveTutorialMeta, which
 * GUIMainTutorialWindow reads on its updates. Assigning ActiveTutorialMeta, even to null, may also
 * save TutorialId, so the id has to be set first. After Init, each level-up repeats the check.
 */
namespace com.stonecrow.vyr.scenes.main.gui.Manager;

public enum TutorialPanelTypeEnum { LAST_TUTORIAL, MASK, CENTRE, BOTTOM, DIALOG }

public enum TutorialConditionEnum { NONE, LEVEL, FINISH_QUEST }

/// <summary>A step of the guide. Main steps wait for a condition and are taken up again after a restart; side steps follow at once.</summary>
public sealed class TutorialMeta
{
    public long Id { get; set; }
    public long Nextid { get; set; }
    public bool IsMainTutorial { get; set; }
    public TutorialPanelTypeEnum PanelType { get; set; }
    public TutorialConditionEnum UnlockType { get; set; }
    public string UnlockCondConf { get; set; } = "";
    public string UnlockCondResi { get; set; } = "";

    /// <summary>The control to press, from the interface's root.</summary>
    public string GoPath { get; set; } = "";

    public Vector3 arrowPosition { get; set; }
    public Vector3 arrowRotation { get; set; }
    public string ConfTitle { get; set; } = "";
    public string ResiTitle { get; set; } = "";
    public string ConfDesc { get; set; } = "";
    public string ResiDesc { get; set; } = "";
    public string ConfTextureName { get; set; } = "";
    public string ResiTextureName { get; set; } = "";

    public string Title => Texts.Expand(IsConfederation ? ConfTitle : ResiTitle);
    public string Desc => Texts.Expand(IsConfederation ? ConfDesc : ResiDesc);
    public string TextureName => IsConfederation ? ConfTextureName : ResiTextureName;
    /// <summary>
    /// Trimmed, so that a condition of blanks counts as empty in GetDueStep.
    /// </summary>
    public string Condition => (IsConfederation ? UnlockCondConf : UnlockCondResi).Trim();
    /// <summary>
    /// Relies on ids that rise along the guide: at TutorialId 5, step 4 is finished and step 5
    /// isn't.
    /// </summary>
    public bool IsFinish => Id < TutorialMgr.TutorialId;

    internal static bool IsConfederation => ClientContext.ActiveProfile!.Fraction.Id == Fraction.CONFEDERATION_ID;
}

/// <summary>Hands the steps that stand below it in the scene to the guide.</summary>
public sealed class TutorialCfg : SceneComponent
{
    [FromTemplate] private List<TutorialMeta> m_tutorialMetas = [];

    protected override void OnCreated() => TutorialMgr.TutorialMetas = m_tutorialMetas;
}

/// <summary>How far a new player has come in the guide, and which step is due. The server keeps the progress.</summary>
public static class TutorialMgr
{
    private const int FinishedPosition = 15;

    private static List<TutorialMeta> m_tutorialMetas = [];

    /// <summary>0 before the first step.</summary>
    public static long TutorialId { get; set; }

    public static long LastSaveTutorialId { get; private set; }
    /// <summary>
    /// The id of the table's closing entry, or 0 if it has none.
    /// </summary>
    public static long LastTutorialId => m_tutorialMetas.Find(step => step.PanelType == TutorialPanelTypeEnum.LAST_TUTORIAL)?.Id ?? 0;

    /// <summary>A new table takes the player back to the last main step.</summary>
    public static List<TutorialMeta> TutorialMetas
    {
        get => m_tutorialMetas;
        set
        {
            m_tutorialMetas = value;
            // This also sets LastSaveTutorialId to TutorialId, so clearing the active step on the
            // next line sends nothing to the server.
            RevertToMainTutorial();
            ActiveTutorialMeta = null;
        }
    }

    /// <summary>The step that is to be shown. Setting it saves the progress.</summary>
    public static TutorialMeta? ActiveTutorialMeta
    {
        get;
        set
        {
            // With 4 saved and TutorialId at 5, this sends 5; a second assignment finds them equal
            // and sends nothing. A lower id isn't saved here either.
            if (LastSaveTutorialId < TutorialId)
                SaveTutorial(TutorialId);
            field = value;
        }
    }

    public static void Init() => EventManager.AddListener(EventID.MessageLevelUp, OnLevelUp);

    public static void SetTutorialId(long id) => TutorialId = id;

    public static TutorialMeta? GetTutorialMetaById(long id) => m_tutorialMetas.Find(step => step.Id == id);

    /// <summary>
    /// The place in the table's order, or -1 for an unknown id.
    /// </summary>
    public static int GetIdx(long tutorialId) => m_tutorialMetas.FindIndex(step => step.Id == tutorialId);

    public static bool IsFinishTutorial() => TutorialId == LastTutorialId;

    /// <summary>
    /// A mission counts as won from one star up.
    /// </summary>
    public static bool IsQuestExecuted(int missionId) => ClientMainContext.PVEMissions.Exists(result => result.Description.Id == missionId && result.Stars > 0);

    /// <summary>
    /// The id has to be in the table, because the window reads the step's panel type straight away.
    /// </summary>
    public static void ForceStartTutorial(long tutorialId) =>
        ClientMainContext.Screen.GUIMainTutorialWindow.ForceStartTutorial(GetTutorialMetaById(tutorialId)!);

    /// <summary>
    /// Saves without comparing with LastSaveTutorialId, so the progress is sent again even if it is
    /// already saved. Side steps and unknown ids send nothing.
    /// </summary>
    public static void CheckNewMainTutorial()
    {
        if (GetTutorialMetaById(TutorialId) is { IsMainTutorial: true })
            SaveTutorial(TutorialId);
    }

    public static void CheckActiveTutorialMeta()
    {
        // Conditions are read from the profile, so without a table or a profile nothing is
        // changed.
        if (m_tutorialMetas.Count == 0 || ClientContext.ActiveProfile == null)
            return;
        if (TutorialId == 0)
            TutorialId = m_tutorialMetas[0].Id;
        // If no step is due, the active one stays as it is.
        if (GetTutorialMetaById(TutorialId) is { PanelType: not TutorialPanelTypeEnum.LAST_TUTORIAL } step && GetDueStep(step) is { } due)
            ActiveTutorialMeta = due;
    }

    public static void SaveTutorial(long tutorialId)
    {
        // Set first, because SendProgress sends this value. Only the closing entry's id goes on to
        // the report and the message to Lua.
        LastSaveTutorialId = tutorialId;
        SendProgress();
        if (tutorialId != LastTutorialId)
            return;
        Report(tutorialId, FinishedPosition);
        LuaManager.Instance.SendMsgToLua("FinishAllTutorial", "True");
    }

    public static void SendProgress() => Module.Send("FINISH_NEWBIE", ("finishNewbie", LastSaveTutorialId));

    internal static void Report(long id, int position) =>
        TrevikUtil.TrevikEvent("trevik_game_newer_guides", $"2|{id}|||{position}|{ClientContext.ActiveProfile!.Fraction.Id}");

    private static void OnLevelUp(Dictionary<string, object?>? args) => CheckActiveTutorialMeta();

    /// <summary>While its mission isn't won, the main step before it is shown again.</summary>
    private static TutorialMeta? GetDueStep(TutorialMeta step)
    {
        if (!step.IsMainTutorial)
            return step;
        // A main step needs a condition even when its UnlockType is NONE. Without one the error is
        // logged and the step isn't due.
        if (step.Condition == "")
        {
            SCDebug.Error("引导配置了type但是Condition是空的。引导id= " + step.Id);
            return null;
        }
        // For LEVEL with the condition "5", a player of rank 4 gets null and waits for the check
        // at the next level-up. For FINISH_QUEST with an unwon mission, the search covers only the
        // entries before this step. Both conditions have to be whole numbers, or int.Parse throws.
        return step.UnlockType switch
        {
            TutorialConditionEnum.LEVEL => ClientContext.ActiveProfile!.Profile.Rank.Id >= int.Parse(step.Condition) ? step : null,
            TutorialConditionEnum.FINISH_QUEST when !IsQuestExecuted(int.Parse(step.Condition)) => LastMainStepOf(GetIdx(step.Id)),
            _ => step,
        };
    }

    /// <summary>
    /// Searches the first count entries, so a step's index leaves the step itself out and index + 1
    /// takes it in. Null means that there is no main step among them.
    /// </summary>
    private static TutorialMeta? LastMainStepOf(int count) => m_tutorialMetas.Take(count).LastOrDefault(step => step.IsMainTutorial);

    private static void RevertToMainTutorial()
    {
        // With main step 1 followed by side steps 2 and 3, a player at 3 has index 2; the first
        // three entries are searched and he goes back to 1. A player on a main step stays there,
        // an id that isn't in the table is kept, and without a main step the id becomes 0.
        if (GetIdx(TutorialId) is var index and >= 0)
            TutorialId = LastMainStepOf(index + 1)?.Id ?? 0;
        LastSaveTutorialId = TutorialId;
    }
}
