using MessagePack;
using MessagePack.Formatters;
using MessagePack.Resolvers;

namespace Bench;

/// <summary>
/// Lets MessagePack carry classes that say nothing of it: abstract ones with their type's name,
/// and the collections that it doesn't know.
/// </summary>
internal sealed class PlainResolver : IFormatterResolver
{
    public static readonly PlainResolver Instance = new();

    public IMessagePackFormatter<T>? GetFormatter<T>() => Cache<T>.Formatter;

    private static class Cache<T>
    {
        public static readonly IMessagePackFormatter<T>? Formatter = (IMessagePackFormatter<T>?)Create();

        private static object? Create()
        {
            var type = typeof(T);
            if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(OrderedDictionary<,>))
            {
                var arguments = type.GetGenericArguments();
                return Activator.CreateInstance(
                    typeof(GenericDictionaryFormatter<,,>).MakeGenericType(arguments[0], arguments[1], type));
            }
            return type is { IsAbstract: true, IsInterface: false }
                ? (object)new ForceTypelessFormatter<T>()
                : TypelessContractlessStandardResolver.Instance.GetFormatter<T>();
        }
    }
}
