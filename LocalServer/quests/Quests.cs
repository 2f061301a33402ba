/*
 * Offers commanders the quests of their faction, notes which they have read and pays for those
 * fulfilled. States aren't stored: IsOpen and StateOf derive them from the rank, the deeds and the
 * profile's lists of read and finished quests. What each client knows is kept in told, which the
 * configuration fills and Tell brings up to date. Tell runs on arrival, after a quest is finished
 * and, through TellSoon, after deeds.
 */
using com.stonecrow.vyr.messages.quests;

namespace LocalServer.Tasks;

/// <summary>
/// What persons ask of a player. What he has done in all time counts, so a quest may be fulfilled when it opens. Clients hear of new
/// and fulfilled quests when they are there.
/// </summary>
internal sealed class Quests(World world)
{
    /// <summary>
    /// Looked up by faction without a test, so each faction needs an entry, even an empty one.
    /// </summary>
    private readonly Dictionary<int, List<Goal<QuestDescription>>> quests = world.Content.Profile.Quests;

    /// <summary>The states that each account's client knows.</summary>
    private readonly Dictionary<int, Dictionary<int, int>> told = [];

    public void Register(Requests requests)
    {
        requests.Handle<QuestReadRequest, QuestReadAnswer>((player, request) => Read(player.Profile, request.QuestDescription?.Id));
        requests.Handle<QuestFinishRequest, QuestFinishedAnswer>((player, request) => Finish(player, request.QuestDescription?.Id));
        world.Configuring += (account, configuration) =>
        {
            var open = ListOpen(account.Profile);
            configuration.CurrentProfile.Quests = open;
            // Replaces what was known with the states just listed, so Tell doesn't repeat what the
            // configuration says.
            told[account.Id] = open.ToDictionary(quest => quest.Description.Id, quest => quest.State);
        };
        world.Arrived += Tell;
        world.Ended += player => told.Remove(player.AccountId);
        world.Deeds.Noted += (profile, _, _) => TellSoon(profile);
    }

    private List<AvailableQuest> ListOpen(PlayerProfile profile) =>
        [.. quests[profile.Fraction].Where(quest => IsOpen(profile, quest)).Select(quest => new AvailableQuest(quest.Description, StateOf(profile, quest)))];

    /// <summary>
    /// An After of 0 means that no quest comes before. Otherwise the earlier one must be finished,
    /// which takes the claim of its reward and not just the deeds.
    /// </summary>
    private bool IsOpen(PlayerProfile profile, Goal<QuestDescription> quest) =>
        !profile.FinishedQuests.Contains(quest.Description.Id)
        && (quest.After == 0 || profile.FinishedQuests.Contains(quest.After))
        && world.Content.Profile.RankOf(profile).Id >= quest.FromRank;

    /// <summary>
    /// The order matters: a fulfilled quest counts as executed whether or not it was read. With 30
    /// wanted and 50 done in all time, it is executed from the moment it opens.
    /// </summary>
    private static int StateOf(PlayerProfile profile, Goal<QuestDescription> quest) =>
        profile.Deeds[quest.Deed] >= quest.Amount ? QuestStates.EXECUTED
        : profile.ReadQuests.Contains(quest.Description.Id) ? QuestStates.READ
        : QuestStates.AVAILABLE;

    private Goal<QuestDescription>? Find(PlayerProfile profile, int? id) => quests[profile.Fraction].Find(quest => quest.Description.Id == id);

    private QuestReadAnswer Read(PlayerProfile profile, int? id)
    {
        // A missing or unknown number, a quest of the other faction and one that isn't open all
        // end in the same refusal.
        if (Find(profile, id) is not { } quest || !IsOpen(profile, quest))
            throw new Refusal(QuestReadAnswer.STATUS_NO_AVAILABLE_QUEST_FOUND);
        // Add returns false when the number was there already, so one call both marks the quest
        // and finds out whether it was read before.
        return new(quest.Description) { Status = profile.ReadQuests.Add(quest.Description.Id) ? default : QuestReadAnswer.STATUS_QUEST_ALREADY_READ };
    }

    /// <summary>A refusal names the quest, too: clients ask for it.</summary>
    private QuestFinishedAnswer Finish(Player player, int? id)
    {
        // Refused by an exception only here, where there is no quest to name; the cases below set
        // a status in the answer.
        if (Find(player.Profile, id) is not { } quest)
            throw new Refusal(QuestFinishedAnswer.STATUS_NO_QUEST_FOUND);
        var answer = new QuestFinishedAnswer { QuestDescription = quest.Description };
        // Must come before IsOpen, which is false for finished quests, too, and would give them
        // the other status.
        if (player.Profile.FinishedQuests.Contains(quest.Description.Id))
            answer.Status = QuestFinishedAnswer.STATUS_QUEST_IS_FINISHED_ALREADY;
        else if (!IsOpen(player.Profile, quest) || StateOf(player.Profile, quest) != QuestStates.EXECUTED)
            answer.Status = QuestFinishedAnswer.STATUS_NO_EXECUTED_QUEST_FOUND;
        else
        {
            // Entered before Tell, which then finds the quests that wait for this one open and
            // announces them.
            player.Profile.FinishedQuests.Add(quest.Description.Id);
            world.Balances.Add(player.Account, Balance.Credits, quest.Description.RewardC);
            world.Balances.Add(player.Account, Balance.Gold, quest.Description.RewardG);
            world.Balances.Add(player.Account, Balance.Tokens, quest.Description.RewardT);
            Tell(player);
        }
        return answer;
    }

    private void TellSoon(PlayerProfile profile)
    {
        int id = profile.Id;
        // The player is looked up when this runs. If he isn't at the main screen, told stays as it
        // is and his arrival brings the news.
        world.Post(() =>
        {
            if (world.PlayerAs(id) is { IsAtMainScreen: true } player)
                Tell(player);
        });
    }

    /// <summary>New ones first: clients take no news of a quest that they don't know.</summary>
    private void Tell(Player player)
    {
        if (!told.TryGetValue(player.AccountId, out var known))
            return;
        var open = ListOpen(player.Profile);
        // TryAdd both tests and enters, so a quest is announced once. It is entered as available
        // even if it is fulfilled already, which lets the loop below report that as well.
        foreach (var quest in open.Where(quest => known.TryAdd(quest.Description.Id, QuestStates.AVAILABLE)))
            player.Send(new AvailableQuestNotification { QuestDescription = quest.Description });
        // Reading known by key works because the loop above has entered all open quests.
        foreach (var quest in open.Where(quest => quest.State == QuestStates.EXECUTED && known[quest.Description.Id] != QuestStates.EXECUTED))
        {
            known[quest.Description.Id] = QuestStates.EXECUTED;
            player.Send(new ExecutedQuestNotification { QuestDescription = quest.Description });
        }
    }
}
