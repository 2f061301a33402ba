/*
 * Applies the server's word on talents and research to the player's profile and tells the pages to
 * redraw. Upgrades holds the levels he has, ActiveUpgrades those still running. Learn and Forget
 * only send a request: the change is made by the handlers that Listen registers, which also take
 * what the server sends unasked. ForgetAll and Apply instead make the change in their own
 * callbacks, through Replace. Data is altered first and Announce comes after it, so that a redraw
 * sees the new state.
 */
namespace com.stonecrow.vyr.scenes.main;

/// <summary>Keeps the player's talents, his research and the figures of his types in step with the server.</summary>
public sealed class ResearchPushes : Pushes
{
    private const int NoAnswerText = 1879, ResearchText = 658;

    /// <summary>
    /// Read anew at each use, so it follows the active profile; there must be one when a message
    /// arrives.
    /// </summary>
    private static Profile Player => MainUI.Player;

    /// <summary>
    /// Whoever passes the listeners in keeps them and removes them by Clear.
    /// </summary>
    public override void Listen(MessageListeners listeners)
    {
        listeners.Add<UpgradeAnswer>(OnUpgradeAnswerReceived);
        listeners.Add<UpgradeNotification>(OnUpgradeNotification);
        listeners.Add<DegradeAnswer>(OnDegradeAnswerReceived);
        listeners.Add<CancelUpgradeAnswer>(OnCancelUpgradeAnswer);
        // A single change is wrapped in a list so that it takes the same path as a batch.
        listeners.Add<ChangeEntity>(push => Change([push]));
        listeners.Add<ChangeEntityComplex>(push => Change(push.Messages.Cast<ChangeEntity>()));
        // Only stored: pages are not told to redraw.
        listeners.Add<SecondUpgradeAvailability>(push => ClientMainContext.SecondUpgradeAvailability = push.Availability);
        listeners.Add<SetProfileUpgrade>(OnSetProfileUpgrade);
        listeners.Add<AdsAccelerateUpgradeAnswer>(OnAdsAccelerateUpgradeAnswer);
        // This answer and the next are dealt with in the callbacks of ForgetAll and Apply.
        // Handling them here as well would replace the levels twice.
        listeners.Ignore<DegradeAllAnswer>();
        listeners.Ignore<UpgradeTemplateAnswer>();
    }

    /// <summary>What has been finished while he was away comes together.</summary>
    public void Finish(List<UpgradeLevel> levels)
    {
        // For three levels the data changes three times, but there is one sound and one redraw.
        foreach (var level in levels)
        {
            // The level moves from the running list to the owned one. Matching by id works
            // although the message brings its own object.
            Player.ActiveUpgrades.RemoveAll(running => running.Upgrade.Id == level.Id);
            Add(level);
        }
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntUpgrade);
        Announce();
        // A second loop, so the notices begin only when all levels are in the profile and the
        // pages have been told.
        foreach (var level in levels)
            MainUI.Screen.UpgradesNotification.Show(level);
    }

    /// <summary>
    /// The points themselves are changed by the caller. The red state is renewed before pages
    /// redraw.
    /// </summary>
    public void OnPointsChanged()
    {
        TalentUtils.SetRedState();
        Announce();
    }

    /// <param name="onAnswer">Whether it has been learned or begun.</param>
    public void Learn(UpgradeLevel level, Action<bool>? onAnswer = null) => MainUI.Ask<UpgradeAnswer>(
        new UpgradeRequest { UpgradeLevel = level }, MainUI.OptionalWithRing, answer => onAnswer?.Invoke(answer.Confirm), () =>
        {
            // Reached when the request fails, not when the server refuses: a refusal is an answer
            // and passes its false Confirm to the caller. The caller hears first, then the player
            // sees the message.
            onAnswer?.Invoke(false);
            MainUI.Fail(Texts.Get(NoAnswerText));
        });

    /// <summary>
    /// The callback is empty because OnDegradeAnswerReceived removes the level.
    /// </summary>
    public void Forget(UpgradeLevel level) => MainUI.Ask<DegradeAnswer>(
        new DegradeRequest { UpgradeLevel = level }, MainUI.OptionalWithRing, _ => { }, () => MainUI.Fail(Texts.Get(NoAnswerText)));

    /// <param name="half">Of the talents; 0 for research.</param>
    public void ForgetAll(int half) => MainUI.Ask<DegradeAllAnswer>(new DegradeAllRequest { UnitType = half }, MainUI.OptionalWithRing, answer =>
    {
        // An empty list clears the half and puts nothing back.
        if (answer.Confirm)
            Replace(half, []);
    });

    /// <summary>Has these levels in place of all others of the half, once the server agrees.</summary>
    public void Apply(int half, List<int> levelIds, Action? onApplied = null) => MainUI.Ask<UpgradeTemplateAnswer>(
        new UpgradeTemplateRequest { Template = levelIds, UnitType = half }, MainUI.OptionalWithRing, answer =>
        {
            if (!answer.Confirm)
                return;
            // Runs before Replace, so the callback still finds the old levels in the profile.
            onApplied?.Invoke();
            // Takes the list from the answer, not the one that was sent, so the profile follows
            // the server.
            Replace(half, answer.Template);
        }, () => MainUI.Fail(Texts.Get(NoAnswerText)));

    /// <summary>
    /// Serves refused upgrades and refused degrades alike, hence the common base type.
    /// </summary>
    private static void Report(ConfirmationMessage answer)
    {
        var text = "Can't start upgrade (status=" + DebugMessageHelper.ConfirmationStatusToString(answer) + ")";
        // These four refusals are logged as warnings, any other status as an error.
        if (answer.Status is UpgradeAnswer.STATUS_NO_ENOUGH_MONEY or UpgradeAnswer.STATUS_UPGRADE_IS_COMPLETE_ALREADY
            or UpgradeAnswer.STATUS_DUPLICATE_UPGRADE or UpgradeAnswer.STATUS_MATCHED_TO_BATTLE)
            SCDebug.Warning(text);
        else
            SCDebug.Error(text);
        if (answer.Status == UpgradeAnswer.STATUS_NO_ENOUGH_MONEY)
            MapContext.OfferCredits();
    }

    /// <summary>A level with a time is only begun.</summary>
    private void OnUpgradeAnswerReceived(UpgradeAnswer answer)
    {
        if (!answer.Confirm)
        {
            Report(answer);
            return;
        }
        // With a Time of 3600 the level joins ActiveUpgrades and is owned only once a notification
        // finishes it; with 0 it is owned at once.
        if (answer.Upgrade.Time > 0)
            Player.ActiveUpgrades.Add(new NewUpgradeLevel(answer.Upgrade, answer.Date) { QuickStartBonus = answer.QuickStartBonus });
        else
            Add(answer.Upgrade);
        Close(answer.Upgrade.UnitType);
    }

    /// <summary>Without a level it is a no to whoever wanted to end one.</summary>
    private void OnUpgradeNotification(UpgradeNotification push)
    {
        // One level takes the same path as several, with its sound and notice.
        if (push.Upgrade != null)
            Finish([push.Upgrade]);
        else
            UpgradeAccelerationHelper.ShowMessageAccelerationFailed();
    }

    private void OnDegradeAnswerReceived(DegradeAnswer answer)
    {
        if (!answer.Confirm)
        {
            Report(answer);
            return;
        }
        // Removes by id, as the answer's level is a different object from the one in the list.
        Player.Upgrades.RemoveAll(level => level.Id == answer.Upgrade.Id);
        Close(answer.Upgrade.UnitType);
    }

    private void OnCancelUpgradeAnswer(CancelUpgradeAnswer answer)
    {
        if (answer.Confirm)
        {
            // Only the running entry goes; levels already owned are untouched.
            Player.ActiveUpgrades.RemoveAll(running => running.Upgrade.Id == answer.Upgrade.Id);
            Announce();
        }
        else
            SCDebug.Warning("Can't cancel upgrade (status=" + DebugMessageHelper.ConfirmationStatusToString(answer) + ")");
    }

    private void OnSetProfileUpgrade(SetProfileUpgrade push)
    {
        // If the research is no longer running there is nothing to update, and no redraw is called
        // for.
        if (Player.ActiveUpgrades.Find(running => running.Upgrade.Id == push.UpgradeLevel.Id) is not { } research)
            return;
        (research.Finish, research.QuickStartBonus) = (push.Finish, push.QuickStartBonus);
        Announce();
    }

    /// <summary>An advertisement has been watched to its end.</summary>
    private void OnAdsAccelerateUpgradeAnswer(AdsAccelerateUpgradeAnswer answer)
    {
        if (!answer.Confirm)
        {
            UpgradeAccelerationHelper.ShowMessageAccelerationFailed();
            return;
        }
        MainUIEventHelper.InfoFeed.AddMessage($"{Texts.Get(ResearchText)} -{GUIUtils.FormatLocalizedTime1Component(answer.SecondsAccelerated)}",
            InfoFeedIconNames.Upgrade, InfoFeedIconColors.Green, null, GUIInfoFeedReconstructor.Uncounted);
        // Stored before the search below, so the new value is kept even when the research has
        // ended meanwhile.
        ClientMainContext.UpgradeConfiguration.AdsAccelerateDt = answer.AdsAccelerateDt;
        if (UpgradesHelper.GetActiveUpgrade(answer.Upgrade) is not { } research)
            return;
        // The finish time comes from the server and is not worked out from the seconds shown to
        // the player.
        research.Finish = answer.UpgFinish;
        Announce();
    }

    /// <summary>
    /// Pages redraw once after the whole batch, not once per change.
    /// </summary>
    private void Change(IEnumerable<ChangeEntity> changes)
    {
        foreach (var change in changes)
            EntityUtils.ChangeEntityProcessor(change);
        Announce();
    }

    private void Replace(int half, List<int> levelIds)
    {
        // Levels of other halves stay, and so does whatever is running.
        Player.Upgrades.RemoveAll(level => level.UnitType == half);
        // Ids are turned into levels, and OfType drops those that yield null: from 5 and 9, with
        // no level for 9, only 5 is added.
        Player.Upgrades.AddRange(levelIds.Select(ClientMainContext.GetUpgradeLevel).OfType<UpgradeLevel>());
        Close(half);
    }

    /// <summary>
    /// The common ending once owned or running levels have changed: sound, plans, red state, then
    /// the redraw.
    /// </summary>
    private void Close(int half)
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntUpgrade);
        // 0 stands for research, which has no talent plan to update.
        if (half != 0)
            TalentUtils.UpdatePlanInfos((TalentUnitType)half);
        TalentUtils.SetRedState();
        Announce();
    }

    private static void Add(UpgradeLevel level)
    {
        // A level already owned is not added again, so a repeated message does no harm. What is
        // stored is the client's own level for that id, not the object from the message.
        if (!Player.Upgrades.Exists(known => known.Id == level.Id))
            Player.Upgrades.Add(ClientMainContext.GetUpgradeLevel(level.Id));
    }
}
