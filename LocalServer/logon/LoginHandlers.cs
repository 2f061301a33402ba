using System.Collections.Concurrent;
using System.IO;
using System.Security.Cryptography;
using System.Text.Json.Nodes;
using com.stonecrow.common.logging;
using com.stonecrow.common.network;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;
using LocalServer.Accounts;
using LocalServer.Content;
using LocalServer.Transport;

namespace LocalServer.Logon;

/// <summary>
/// Lets clients in. A client says who it is when it registers, which it does at every log-on, and gets
/// a token with which it logs in. An identity that came with a secret is only given to who knows it.
/// </summary>
internal sealed class LoginHandlers(AccountStore accounts, NewPlayer newPlayer)
{
    private const int TokenLength = 32;
    private const int GreatestTextLength = 256;

    /// <summary>How programs call their device that only try the server.</summary>
    private const string HeadlessDevice = "default";

    /// <summary>The kind of identity of a client that names only its device.</summary>
    private const int DeviceType = -1;

    private readonly ConcurrentDictionary<string, PlayerAccount> accountsByToken = [];

    public void Register(MessageHandlers handlers, Commands commands)
    {
        commands.RegisterForAll("CHECK_ACCOUNT_EXIST", CheckAccount);
        handlers.Register<RegistrationRequest>(Register);
        handlers.Register<LoginRequest>(LogIn);
    }

    private JsonNode CheckAccount(JsonNode parameters) => new JsonObject
    {
        ["exist"] = accounts.Find(parameters["socialType"]!.GetValue<int>(), parameters["userId"]!.GetValue<string>()) != null,
        ["inWhiteList"] = true,
        ["serverLoginFlag"] = true,
        ["registerFlag"] = true,
    };

    private void Register(ServerConnection connection, RegistrationRequest request)
    {
        var answer = new RegistrationAnswer();
        if (request.ProtocolVersion != ReleaseProtocol.PROTOCOL_VERSION)
        {
            answer.Status = request.ProtocolVersion < ReleaseProtocol.PROTOCOL_VERSION
                ? RegistrationAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_OLD
                : RegistrationAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_NEW;
        }
        else
            Register(request, answer);
        connection.Send(answer);
    }

    private void Register(RegistrationRequest request, RegistrationAnswer answer)
    {
        int socialType = request.SocialProfile?.Type ?? DeviceType;
        string? userId = request.SocialProfile?.UserId ?? request.DeviceUniqueIdentifier;
        if (userId is not { Length: > 0 and <= GreatestTextLength })
        {
            answer.Status = RegistrationAnswer.STATUS_NOT_UNIQUE_ID;
            return;
        }

        var account = accounts.Find(socialType, userId);
        if (account != null)
            answer.Status = RegistrationAnswer.STATUS_CONFIRMED_RESTORED_ACCOUNT;
        else if (request.FractionId is not (ChooseProfileRequest.CONFEDERATION or ChooseProfileRequest.RESISTANCE))
        {
            answer.Status = RegistrationAnswer.STATUS_EXCEPTION;
            return;
        }
        try
        {
            account ??= accounts.GetOrAdd(socialType, userId, id => CreateAccount(id, socialType, userId, request));
            if (account.IsProvenBy(request.SocialProfile?.AuthCode))
                answer.Token = GetToken(account);
            else
                answer.Status = RegistrationAnswer.STATUS_NOT_UNIQUE_ID;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            SCDebug.Exception("LoginHandlers::The account could not be saved", e);
            answer.Status = RegistrationAnswer.STATUS_PROFILE_COULD_NOT_BE_SAVE;
        }
    }

    private PlayerAccount CreateAccount(int id, int socialType, string userId, RegistrationRequest request) => new()
    {
        Id = id,
        SocialType = socialType,
        UserId = userId,
        SecretHash = PlayerAccount.Hash(request.SocialProfile?.AuthCode),
        Name = "Commander " + id,
        Fraction = request.FractionId,
        Registered = DateTime.UtcNow,
        Credits = newPlayer.Credits,
        Gold = newPlayer.Gold,
        Boosts = new Dictionary<int, int>(newPlayer.Boosts),
    };

    private string GetToken(PlayerAccount account)
    {
        lock (account)
        {
            if (account.Token == null)
            {
                account.Token = RandomNumberGenerator.GetHexString(TokenLength);
                accountsByToken[account.Token] = account;
            }
            return account.Token;
        }
    }

    private void LogIn(ServerConnection connection, LoginRequest request)
    {
        var account = accountsByToken.GetValueOrDefault(request.Token ?? "");
        sbyte status = Check(request, account, connection.Session.SerializationManager.Context.Version);
        var answer = new LoginAnswer { Status = status, Zipped = [MessageTypes.CLIENT_ERROR], AnalyticsDataInt = [] };
        if (status == ConfirmationMessage.STATUS_CONFIRMED)
            answer.SessionId = Open(connection, account!, request.DeviceModel == HeadlessDevice);
        connection.Send(answer);
    }

    private static sbyte Check(LoginRequest request, PlayerAccount? account, int serializationVersion)
    {
        if (request.ProtocolVersion != ReleaseProtocol.PROTOCOL_VERSION)
        {
            return request.ProtocolVersion < ReleaseProtocol.PROTOCOL_VERSION
                ? LoginAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_OLD
                : LoginAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_NEW;
        }
        if (request.SerializationVersion != serializationVersion)
        {
            return request.SerializationVersion < serializationVersion
                ? LoginAnswer.STATUS_CLIENT_SERIALIZATION_VERSION_TOO_OLD
                : LoginAnswer.STATUS_CLIENT_SERIALIZATION_VERSION_TOO_NEW;
        }
        if (account == null)
            return LoginAnswer.STATUS_NOT_VALID_LOGIN;
        return request.SocialProfile is { } profile && (profile.Type != account.SocialType || profile.UserId != account.UserId)
            ? LoginAnswer.STATUS_INAPPROPRIATE_SOCIAL_PROFILE
            : ConfirmationMessage.STATUS_CONFIRMED;
    }

    private string Open(ServerConnection connection, PlayerAccount account, bool isHeadless)
    {
        string id = connection.OpenSession();
        var player = new Player(account, connection.Session) { IsHeadless = isHeadless };
        connection.Session.Client = player;
        Player? former;
        lock (account)
        {
            (former, account.Player) = (account.Player, player);
            account.LastLogin = DateTime.UtcNow;
        }
        // Whoever logs in last plays: the former client is asked to log in anew when it comes back.
        former?.Session.End();
        try
        {
            accounts.Save(account);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            SCDebug.Exception("LoginHandlers::The time of the login could not be saved", e);
        }
        return id;
    }
}
