namespace GeneratedCommon.Api;

/// <summary>Tells of every call before it is sent, and after it has ended in any way.</summary>
public interface IMessageChannel
{
    IObservable<ApiClientMessage> Requesting { get; }

    IObservable<ApiClientMessage> Responded { get; }
}
