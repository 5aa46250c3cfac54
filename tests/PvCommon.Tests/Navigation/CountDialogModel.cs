using PvCommon.ComponentModel;

namespace PvCommon.Tests.Navigation;

/// <summary>Asks for a number.</summary>
internal sealed class CountDialogModel : IAsyncInitializable
{
    public Task Preparation { get; init; } = Task.CompletedTask;

    public Task InitializeAsync(CancellationToken ct) => Preparation;
}
