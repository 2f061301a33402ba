using com.stonecrow.common.logging;
using com.stonecrow.vyr.entities;

namespace com.stonecrow.common.utils;

public static class ClientStringUtils
{
    /// <summary>Shortens keys and values in place until all together fit, and returns the total length of the keys.</summary>
    public static int NormalizeParameters(IList<ClientEventPair> parameters, int itemLengthMax, int totalLengthMax)
    {
        var keyLength = 0;
        foreach (var pair in parameters)
        {
            if (string.IsNullOrEmpty(pair.Key))
                throw new ArgumentException("Key of a parameter is null or empty");
            pair.Key = StringUtils.NormalizeStringLength(pair.Key, EmberDebugHelpers.KeyPairLengthMax);
            keyLength += pair.Key.Length;
        }
        if (keyLength >= totalLengthMax)
            throw new SCException("Keys have too much total length", new ClientEventPairList(2)
            {
                { CEParamNameI.Amount, keyLength },
                { CEParamNameI.LengthMax, totalLengthMax },
            });
        StringUtils.NormalizeLengthItems(parameters, itemLengthMax, totalLengthMax - keyLength,
            i => parameters[i].Value, (i, value) => parameters[i].Value = value);
        return keyLength;
    }
}
