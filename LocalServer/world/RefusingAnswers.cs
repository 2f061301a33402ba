using System.Collections.Frozen;
using com.stonecrow.vyr.messages.chat.news;

namespace LocalServer;

/// <summary>
/// Answers what nobody handles, so that no client waits in vain: every answer names its request, and
/// an answer that can refuse does.
/// </summary>
internal static class RefusingAnswers
{
    private const int NoRequest = -1;

    private static readonly Lazy<FrozenDictionary<int, Type>> AnswersByRequest = new(FindAnswers);

    /// <summary>An answer without content, or null when the message expects none.</summary>
    public static Message? Create(int requestType, sbyte status)
    {
        if (!AnswersByRequest.Value.TryGetValue(requestType, out var type))
            return null;
        var answer = EmptyLists.FillIn((Message)Activator.CreateInstance(type)!);
        if (answer is ConfirmationMessage confirmation)
            confirmation.Status = status;
        return answer;
    }

    private static FrozenDictionary<int, Type> FindAnswers()
    {
        // No answer names these requests as its own.
        var answers = new Dictionary<int, Type>
        {
            [new ReplayPvEMissionRequest().Type] = typeof(JoinToPvEMissionAnswer),
            [new NewsChatHistoryRequest().Type] = typeof(NewsChatHistoryAnswer),
            [new CrateRequest().Type] = typeof(CrateNotificationMessage),
        };
        // Where a request has several, the one that can refuse is its answer; the others only follow it.
        foreach (var type in typeof(Message).Assembly.GetTypes().OrderByDescending(type => type.IsSubclassOf(typeof(ConfirmationMessage))))
        {
            if (type.IsSubclassOf(typeof(OutgoingMessage)) && !type.IsAbstract)
                answers.TryAdd(((OutgoingMessage)Activator.CreateInstance(type)!).RequestType, type);
        }
        answers.Remove(NoRequest);
        return answers.ToFrozenDictionary();
    }
}
