/*
 * Brings a client into the world in two steps that share the token table. Registration finds the
 * account of an identity, or creates one, and answers with a fresh token. Login looks that token
 * up, checks versions and identity, opens a session and enters a player for the account. A failed
 * registration is thrown as a Refusal, but a failed login is an ordinary answer with another
 * status and no session id. The tokens live in memory alone, so a client has to register again
 * after a restart before it can log in.
 */
using System.Security.Cryptography;
using com.stonecrow.common.network;

namespace LocalServer.Logon;

/// <summary>
/// Lets clients in. A client says who it is when it registers, which it does at every log-on, and gets
/// a token with which it logs in. An identity that came with a secret is only given to who knows it.
/// </summary>
internal sealed class LoginHandlers(World world)
{
    /// <summary>
    /// Counted in hexadecimal digits, so 32 of them carry 16 random bytes.
    /// </summary>
    private const int TokenLength = 32;
    private const int GreatestTextLength = 256;

    /// <summary>How programs call their device that only try the server.</summary>
    private const string HeadlessDevice = "default";

    /// <summary>The kind of identity of a client that names only its device.</summary>
    private const int DeviceType = -1;

    /// <summary>The time of a login is only shown in the list of servers, and isn't worth a write each time.</summary>
    private static readonly TimeSpan LoginPrecision = TimeSpan.FromMinutes(1);

    /// <summary>The newest token of each account. They are worth nothing after the server's end.</summary>
    private readonly Dictionary<int, string> tokens = [];

    /// <summary>
    /// The first three are open to clients that have no player yet, since they are the way to get
    /// one; logging out needs a player.
    /// </summary>
    public void Register(Requests requests)
    {
        requests.CommandForAll("CHECK_ACCOUNT_EXIST", CheckAccount);
        requests.TakeFromAll<RegistrationRequest>((connection, request) => world.Send(connection.Session, Register(request)));
        requests.TakeFromAll<LoginRequest>(LogIn);
        requests.Take<LogoutRequest>((player, _) => player.Session.End());
    }

    /// <summary>
    /// Only "exist" depends on the request; the other members are the same for everybody. Nothing
    /// is created here.
    /// </summary>
    private JsonNode CheckAccount(JsonNode parameters) => new JsonObject
    {
        ["exist"] = world.FindByIdentity(parameters.Number("socialType"), parameters.Text("userId")) != null,
        ["inWhiteList"] = true,
        ["serverLoginFlag"] = true,
        ["registerFlag"] = true,
    };

    /// <summary>
    /// The order matters: version and user id are checked before an account is looked up or
    /// created, and a token is made only after the secret has been checked.
    /// </summary>
    private RegistrationAnswer Register(RegistrationRequest request)
    {
        if (request.ProtocolVersion != ReleaseProtocol.PROTOCOL_VERSION)
        {
            throw new Refusal(request.ProtocolVersion < ReleaseProtocol.PROTOCOL_VERSION
                ? RegistrationAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_OLD
                : RegistrationAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_NEW);
        }
        // Without a social profile the device is the identity, with type -1. A profile that lacks
        // a user id keeps its own type but borrows the device's identifier.
        int socialType = request.SocialProfile?.Type ?? DeviceType;
        string? userId = request.SocialProfile?.UserId ?? request.DeviceUniqueIdentifier;
        // Null, an empty text and anything above 256 characters are refused, so such an id never
        // reaches the accounts.
        if (userId is not { Length: > 0 and <= GreatestTextLength })
            throw new Refusal(RegistrationAnswer.STATUS_NOT_UNIQUE_ID);

        // Kept apart from account because the status below tells a restored account from a new
        // one.
        var known = world.FindByIdentity(socialType, userId);
        var account = known ?? CreateAccount(socialType, userId, request);
        if (!account.IsProvenBy(request.SocialProfile?.AuthCode))
            throw new Refusal(RegistrationAnswer.STATUS_NOT_UNIQUE_ID);
        string token = RandomNumberGenerator.GetHexString(TokenLength);
        // Stored under the account's id, so a newer token replaces the former one, which then no
        // longer logs anybody in. The assignment is left to WhenSaved instead of being made at
        // once.
        world.WhenSaved(() => tokens[account.Id] = token);
        return new RegistrationAnswer
        {
            Status = known == null ? ConfirmationMessage.STATUS_CONFIRMED : RegistrationAnswer.STATUS_CONFIRMED_RESTORED_ACCOUNT,
            Token = token,
        };
    }

    private PlayerAccount CreateAccount(int socialType, string userId, RegistrationRequest request)
    {
        // Checked before any id is drawn or account added, so a request with another faction
        // leaves nothing behind.
        if (request.FractionId is not (ChooseProfileRequest.CONFEDERATION or ChooseProfileRequest.RESISTANCE))
            throw new Refusal(RegistrationAnswer.STATUS_EXCEPTION);
        var start = world.Content.Profile.NewPlayer;
        var all = world.Accounts.All;
        // The cast to int? makes Max give null instead of throwing when there are no accounts yet,
        // and 0 is passed then. Accounts whose lowest profile ids are 3 and 7 pass 7. Each account
        // must have at least one profile, or Min throws.
        int profileId = world.Store.NextId("profile", all.Max(other => (int?)other.Profiles.Min(profile => profile.Id)) ?? 0);
        var account = world.Accounts.Add(new PlayerAccount
        {
            Id = world.Store.NextId("account", all.Max(other => (int?)other.Id) ?? 0),
            SocialType = socialType,
            UserId = userId,
            SecretHash = PlayerAccount.Hash(request.SocialProfile?.AuthCode),
            Registered = World.Now,
            LastLogin = World.Now,
            Gold = start.Gold,
            Profiles =
            [
                new PlayerProfile
                {
                    // The same number goes into the invented name, but the two may part: if
                    // "Commander 12" is taken, profile 12 is called "Commander 13".
                    Id = profileId,
                    Name = InventName(profileId),
                    Fraction = request.FractionId,
                    Credits = start.Credits,
                    Boosts = new Dictionary<int, int>(start.Boosts),
                },
            ],
        });
        world.Products.Give(account, start.Products);
        return account;
    }

    /// <summary>Somebody may have chosen the usual name for himself.</summary>
    private string InventName(int number)
    {
        // Counts upwards until a name is free; only the name moves on, not the id of the profile.
        string name = "Commander " + number;
        return world.FindByName(name) == null ? name : InventName(number + 1);
    }

    private void LogIn(ServerConnection connection, LoginRequest request)
    {
        // An unknown token yields the default entry, whose key is 0. No account may therefore have
        // the id 0, or it would be found here.
        var account = world.Accounts.Find(tokens.FirstOrDefault(entry => entry.Value == request.Token).Key);
        sbyte status = Check(request, account, connection.Session.SerializationManager.Context.Version);
        var answer = new LoginAnswer { Status = status, Zipped = [MessageTypes.CLIENT_ERROR], AnalyticsDataInt = [] };
        // A confirmed status implies that an account was found, which is why account can't be null
        // here. Any other status is sent without opening a session.
        if (status == ConfirmationMessage.STATUS_CONFIRMED)
            answer.SessionId = Open(connection, account!.Id, request.DeviceModel == HeadlessDevice);
        world.Send(connection.Session, answer);
    }

    /// <summary>
    /// The first mismatch decides: protocol, then serialization, then the token, then the identity.
    /// A client that is too old thus learns of its version even if its token is unknown as well.
    /// </summary>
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
        // A social profile is optional at login. If one is sent, both type and user id must be
        // those of the account that the token belongs to; without one the token is enough.
        return request.SocialProfile is { } profile && (profile.Type != account.SocialType || profile.UserId != account.UserId)
            ? LoginAnswer.STATUS_INAPPROPRIATE_SOCIAL_PROFILE
            : ConfirmationMessage.STATUS_CONFIRMED;
    }

    private string Open(ServerConnection connection, int accountId, bool isHeadless)
    {
        // Comes before the session is handed to the player and gets its Client. That property is
        // where later requests find who sent them.
        string id = connection.OpenSession();
        var player = new Player(world, accountId, connection.Session) { IsHeadless = isHeadless };
        connection.Session.Client = player;
        world.Enter(player);
        // In a turn of its own: a disk that can't be written keeps nobody out.
        if (!World.IsRecent(player.Account.LastLogin, LoginPrecision))
            world.Post(() => player.Account.LastLogin = World.Now);
        return id;
    }
}
