using SystemAsync;

namespace TaskLibrary.Channels;

/// <summary>The handler of one message type, as a case of a handler for all of them.</summary>
public readonly struct TypedAsyncFunc<TMessageBase, TResponseBase>
{
    private TypedAsyncFunc(Type type, AsyncFunc<TMessageBase, TResponseBase> func) => (Type, Func) = (type, func);

    public Type Type { get; }

    public AsyncFunc<TMessageBase, TResponseBase> Func { get; }

    /// <summary>A case that answers with the default response.</summary>
    public static TypedAsyncFunc<TMessageBase, TResponseBase> Case<TMessage>(AsyncAction<TMessage> action) =>
        Case<TMessage, TResponseBase>(async (message, ct) =>
        {
            await action(message, ct);
            return default!;
        });

    public static TypedAsyncFunc<TMessageBase, TResponseBase> Case<TMessage, TResponse>(AsyncFunc<TMessage, TResponse> action) =>
        new(typeof(TMessage), async (message, ct) => (TResponseBase)(object)(await action((TMessage)(object)message!, ct))!);

    /// <summary>Chooses by the message's exact type. Any other message gets the default response.</summary>
    public static AsyncFunc<TMessageBase, TResponseBase> Switch(params TypedAsyncFunc<TMessageBase, TResponseBase>[] funcs)
    {
        var cases = funcs.ToDictionary(static x => x.Type, static x => x.Func);
        return async (message, ct) => cases.TryGetValue(message!.GetType(), out var func) ? await func(message, ct) : default!;
    }
}
