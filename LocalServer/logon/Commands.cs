using System.Text.Json.Nodes;
using com.stonecrow.common.logging;
using com.stonecrow.vyr.messages.common;
using LocalServer.Accounts;
using LocalServer.Transport;

namespace LocalServer.Logon;

/// <summary>
/// Requests that are a name and JSON. A handler returns the result; without one there is no answer.
/// Commands that nobody has registered are refused.
/// </summary>
internal sealed class Commands
{
    private const string NotOffered = "This server doesn't offer that.";
    private const string Failed = "The server could not do that.";

    private readonly Dictionary<string, Func<Player?, JsonNode, JsonNode?>> handlers = [];

    /// <summary>Registers a command that also clients without an account may send.</summary>
    public void RegisterForAll(string command, Func<JsonNode, JsonNode?> handler) =>
        handlers.Add(command, (_, parameters) => handler(parameters));

    public void Register(string command, Func<Player, JsonNode, JsonNode?> handler) =>
        handlers.Add(command, (player, parameters) => handler(player ?? throw new InvalidOperationException("The client hasn't logged in."), parameters));

    public void Handle(ServerConnection connection, IdsCommonRequest request)
    {
        var answer = new IdsCommonAnswer(request.Command);
        if (request.Command == null || !handlers.TryGetValue(request.Command, out var handler))
            answer.ErrorCode = NotOffered;
        else
        {
            try
            {
                if (handler(connection.Session.Client as Player, JsonNode.Parse(request.Params ?? "") ?? new JsonObject()) is not { } result)
                    return;
                answer.Result = result.ToJsonString();
            }
            catch (Exception e)
            {
                SCDebug.Warning("Commands::The request can't be handled (command=" + request.Command + ")", e);
                answer.ErrorCode = Failed;
            }
        }
        connection.Send(answer);
    }
}
