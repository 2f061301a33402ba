/*
 * Builds a table of HTTP handlers, keyed by path, for what a client asks before it opens its game
 * connection. Create fills the table, and each handler turns a request body into a reply. The
 * server list and the name check search the account store on every request, whereas the address
 * document is made one time and shared by both version folders. Two ports are kept apart:
 * address.Port belongs to these pages, gamePort to the game server that /LOGIN names.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Xml.Linq;
using LocalServer.Accounts;

namespace LocalServer.Web;

/// <summary>What a client asks before it connects: where the servers are and how they fare.</summary>
internal sealed class LogonPages(Uri address, int gamePort, AccountStore accounts)
{
    /// <summary>Answers with nothing, so that clients know that they can be reached.</summary>
    public const string ConnectivityPage = "/generate_204";

    private const string Host = "127.0.0.1";

    public Dictionary<string, Func<string, HttpReply>> Create()
    {
        // Keys are compared by case, so "/LOGIN" and "/login" are different pages.
        var pages = new Dictionary<string, Func<string, HttpReply>>
        {
            ["/servers"] = ListServers,
            ["/LOGIN"] = _ => FindGameServer(),
            ["/checkname"] = CheckName,
            ["/notice"] = _ => HttpReply.Json(Array.Empty<object>()),
            ["/querySwitch"] = _ => HttpReply.Json(Array.Empty<object>()),
            [ConnectivityPage] = _ => new HttpReply("", Status: 204),
            ["/log"] = _ => new HttpReply(""),
        };
        // Gives "/mail/get", "/mail/remove" and "/mail/removeAll" the same reply: status 0 and an
        // empty list, whatever the body holds.
        foreach (string command in new[] { "get", "remove", "removeAll" })
            pages["/mail/" + command] = _ => HttpReply.Json(new { status = 0, data = Array.Empty<object>() });

        // Clients look into either folder, depending on whether they are under review.
        string addresses = DescribeAddresses();
        foreach (string folder in new[] { "/versionCfg/And/", "/versionCfgAudit/And/" })
        {
            pages[folder + "audit.xml"] = _ => new HttpReply("");
            pages[folder + "hotfix.lua"] = _ => new HttpReply("");
            pages[folder + "gs.xml"] = _ => new HttpReply(addresses, "text/xml; charset=utf-8");
        }
        return pages;
    }

    private string DescribeAddresses() => new XElement("gs",
        new XElement("loginServers",
            new XElement("server", new XAttribute("ip", Host), new XAttribute("port", address.Port))),
        new XElement("loginNotice", new Uri(address, "notice")),
        new XElement("serverUrl", new Uri(address, "servers")),
        new XElement("checknameUrl", new Uri(address, "checkname")),
        new XElement("channelIds", "")).ToString();

    private HttpReply ListServers(string body)
    {
        string? userId = ReadText(body, "openid");
        // Several accounts may share a user id; the one with the latest login counts. If none
        // matches, last is null and the date and name below become empty texts.
        var last = accounts.Accounts.Where(account => account.UserId == userId).MaxBy(account => account.LastLogin);
        return HttpReply.Json(new[]
        {
            new
            {
                id = 1,
                name = "Local",
                state = 1,
                login = true,
                platform = 3,
                channel = "",
                audit = 0,
                type = 4,
                recommend = 1,
                lastLoginDate = last?.LastLogin.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture) ?? "",
                profileName = last?.Name ?? "",
                rankId = "",
                ip = Host,
                port = address.Port,
            },
        });
    }

    private HttpReply FindGameServer() => HttpReply.Json(new
    {
        answer = true,
        // Clients expect a text here that holds JSON of its own.
        message = JsonSerializer.Serialize(new
        {
            serverMode = "NORMAL",
            ip = Host,
            port = gamePort,
            domainName = Host,
            ssIP = Host,
            ssPort = gamePort,
        }),
    });

    /// <summary>
    /// A name that is taken comes back as an object that holds it, a free one as an empty object.
    /// The comparison is exact, so a different case counts as free.
    /// </summary>
    private HttpReply CheckName(string body)
    {
        string? name = ReadText(body, "name");
        return HttpReply.Json(accounts.Accounts.Any(account => account.Name == name) ? new { name } : new object());
    }

    /// <summary>
    /// Gives null for text that isn't JSON, for JSON that isn't an object, and for a member that is
    /// missing or not a string: {"openid":5} yields null, {"openid":"5"} yields "5".
    /// </summary>
    private static string? ReadText(string body, string member)
    {
        try
        {
            return (JsonNode.Parse(body) as JsonObject)?[member] is JsonValue value && value.TryGetValue(out string? text) ? text : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
