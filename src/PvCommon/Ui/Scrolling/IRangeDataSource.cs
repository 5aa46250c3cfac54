using System.Collections;

namespace PvCommon.UI.Controls;

/// <summary>A part of a long list that can grow at both ends.</summary>
public interface IRangeDataSource
{
    IList Items { get; }

    int Position { get; }

    int MaxCount { get; }

    bool IsFrontEnd { get; }

    bool IsBackEnd { get; }

    void MoveFront();

    void MoveBack();

    void ResetFront();

    void ResetBack();
}
