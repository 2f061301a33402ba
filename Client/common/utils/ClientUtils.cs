using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace com.stonecrow.common.utils;

/// <summary>The part of <see cref="Utils"/> that needs the engine or the player's session.</summary>
public static class ClientUtils
{
    private const int TenThousandText = 100015;

    private static readonly Vector3 hidePos = new(10000, 10000, 10000);

    extension(Utils)
    {
        /// <summary>Scaled game time in milliseconds.</summary>
        public static long GetScaledMilliTicks() => (int)MathF.Round(Clock.Time * 1000);

        /// <summary>Sends a command with its parameters as JSON. Without a connection nothing happens.</summary>
        /// <param name="callback">Hears, on the connection's threads, whether the request went out.</param>
        public static void SendCommonRequest(string command, string parameters, SendMessageAsyncCallbackDelegate? callback = null)
        {
            var connector = ClientContext.ActiveNetworkConnector;
            if (connector == null || connector.Network is not { } network)
                return;
            CommonAnswer.NoteSent(command);
            var request = new IdsCommonRequest { Command = command, Params = parameters };
            if (callback == null)
                network.SendMessageAsync(request);
            else
                network.SendMessageAsync(request, null, callback);
        }

        public static void SendCommonRequest(string command, JsonNode parameters, SendMessageAsyncCallbackDelegate? callback = null) =>
            Utils.SendCommonRequest(command, parameters.ToJsonString(), callback);

        /// <summary>Stores a setting of the signed-in player on the chosen server; nothing without a player.</summary>
        public static void SaveUserLocalData(string key, int value)
        {
            if (KeyOfUser(key, true) is not { } userKey)
                return;
            Preferences.SetInt(userKey, value);
            Preferences.Save();
        }

        public static int GetUserLocalData(string key, int defaultValue) =>
            KeyOfUser(key, true) is { } userKey ? Preferences.GetInt(userKey, defaultValue) : defaultValue;

        /// <summary>Stores a text of the signed-in player, the same on all servers.</summary>
        public static void SaveUserLocalData(string key, string value)
        {
            if (KeyOfUser(key, false) is not { } userKey)
                return;
            Preferences.SetString(userKey, value);
            Preferences.Save();
        }

        public static string GetUserLocalData(string key, string defaultValue) =>
            KeyOfUser(key, false) is { } userKey ? Preferences.GetString(userKey, defaultValue) : defaultValue;

        /// <summary>The amount, from 100,000 on in units of ten thousand.</summary>
        public static string FormatMoney(int money) =>
            money < 100000 ? ConvertUtils.IntToStr(money) : money / 10000 + Texts.Get(TenThousandText);

        /// <summary>Days, hours, minutes and seconds, as many of the first ones as asked for.</summary>
        public static string GetRemainTime(long time, int showCount)
        {
            const int days = 93, hours = 94, minutes = 95, seconds = 96;
            var text = "";
            var places = 0;
            if (time >= Utils.SecondsPerDay)
            {
                text = Format(days, time / Utils.SecondsPerDay);
                if (showCount < 2)
                    return text;
                time %= Utils.SecondsPerDay;
                places = 1;
            }
            if (time >= Utils.SecondsPerHour)
            {
                text += Format(hours, time / Utils.SecondsPerHour);
                if (++places >= showCount)
                    return text;
                time %= Utils.SecondsPerHour;
            }
            else if (places == 1)
            {
                // The empty place of the hours counts once days are shown.
                places = 2;
            }
            if (time >= Utils.SecondsPerMinute)
            {
                text += Format(minutes, time / Utils.SecondsPerMinute);
                if (++places >= showCount)
                    return text;
                time %= Utils.SecondsPerMinute;
            }
            return time > 0 ? text + Format(seconds, time) : text;
        }

        /// <summary>The text without the colour tag around it.</summary>
        public static string RemoveTextColor(string text)
        {
            var pieces = text.Split(']');
            return (pieces.Length > 1 ? pieces[1] : text).Split('[')[0];
        }

        /// <summary>32 hexadecimal digits.</summary>
        public static string GetStringMd5(string? text) =>
            text == null ? "" : Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));

        /// <summary>The text encrypted for services that expect XXTEA; null after a failure, which is logged.</summary>
        public static byte[]? XXteaEncrypt(string data, string key)
        {
            try
            {
                return XXTea.Encrypt(Encoding.UTF8.GetBytes(data), Encoding.UTF8.GetBytes(key));
            }
            catch (Exception error)
            {
                SCDebug.Info("XXteaEncrypt error:" + error);
                return null;
            }
        }

        /// <summary>Shows or hides a part of the interface by moving it; it stays active.</summary>
        public static void SetUIEnable(Transform transform, bool visible) => Utils.SetUIEnable(transform, visible, Vector3.Zero);

        public static void SetUIEnable(Transform transform, bool visible, Vector3 position) => transform.LocalPosition = visible ? position : hidePos;

        /// <summary>Shows or hides a part of the interface by scaling it; it stays active.</summary>
        public static void SetUIEnable2(Transform transform, bool visible) => Utils.SetUIEnable2(transform, visible, Vector3.One);

        public static void SetUIEnable2(Transform transform, bool visible, Vector3 size) => transform.LocalScale = visible ? size : Vector3.Zero;

        public static List<int> SplitToListInt(string? text, char separator) =>
            string.IsNullOrEmpty(text) ? [] : text.Split(separator).Select(int.Parse).ToList();

        public static void SetFrame(bool high) => GameLoop.TargetFrameRate = high ? Utils.HighFrameFps : Utils.LowFrameFps;
    }

    private static string Format(int id, long count) => Texts.Format(id, count);

    private static string? KeyOfUser(string key, bool isForServer)
    {
        if (ClientContext.SocialProfile is not { } profile)
            return null;
        return isForServer ? profile.UserId + "|" + ClientContext.ZoneID + "|" + key : profile.UserId + "|" + key;
    }
}
