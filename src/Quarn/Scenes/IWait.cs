namespace Quarn;

/// <summary>A wait that a routine can yield; it is asked once per frame, from the next frame on.</summary>
public interface IWait
{
    bool IsWaiting { get; }
}
