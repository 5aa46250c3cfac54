/*
 * Serves the tests as a list element whose text raises change notices and whose attachment hooks
 * record whether any view holds it.
 */
using PvCommon.ComponentModel;
using PvCommon.Inventories;

namespace PvCommon.Tests.Ui;

/// <summary>An element of a list, which also notices whether views hold it.</summary>
internal sealed class Model(int id, string text = "") : DisposeOnDetachingBindableBase, IIdentifiable
{
    private string _text = text;

    public Identity Id { get; } = new(id);

    public string Text
    {
        get => _text;
        set => SetProperty(ref _text, value, nameof(Text));
    }

    public bool IsAttached { get; private set; }

    /// <summary>
    /// Grows only when the first holder comes; a second one at the same time does not count, but a
    /// return after the last has left does.
    /// </summary>
    public int Attachments { get; private set; }

    public CancellationToken Attachment => CancelOnLastDetaching;

    public void Keep(IDisposable subscription) => Disposables.Add(subscription);

    protected override void OnFirstAttaching()
    {
        IsAttached = true;
        Attachments++;
    }

    protected override void OnLastDetaching()
    {
        base.OnLastDetaching();
        IsAttached = false;
    }
}
