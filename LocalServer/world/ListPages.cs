namespace LocalServer;

/// <summary>Long lists are told page by page, from 1 on.</summary>
internal static class ListPages
{
    public const int Length = 20;

    public static List<T> Take<T>(IEnumerable<T> all, int page) => page < 1 ? [] : [.. all.Skip((page - 1) * Length).Take(Length)];
}
