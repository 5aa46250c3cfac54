using Quarn;

namespace PvCommon;

public static class ObservableQuarnExtensions
{
    /// <summary>Passes the first value of each frame, to one subscriber only, and neither errors nor the end.</summary>
    public static IObservable<T> ThrottleOnSameFrame<T>(this IObservable<T> x)
    {
        var lastFrame = int.MinValue;
        return LastingStream.Create<T>(observer => x.Subscribe(value =>
        {
            if (lastFrame != Time.FrameCount)
            {
                observer.OnNext(value);
                lastFrame = Time.FrameCount;
            }
        }));
    }
}
