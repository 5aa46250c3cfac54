/*
 * Checks how long a model counts as attached and which changes of a list count as changes of
 * identity. The first test calls the attach and detach hooks by hand, as views would; the second
 * counts the notifications of IdentityChanged.
 */
using System.Collections.ObjectModel;
using System.Reactive.Disposables;
using PvCommon.ComponentModel;

namespace PvCommon.Tests.Ui;

public sealed class ViewModelTests
{
    [Fact]
    public void AModelLivesFromItsFirstViewToItsLast()
    {
        var (model, subscription) = (new Model(1), new BooleanDisposable());
        IAttachable attachable = model;
        attachable.OnAttaching();
        attachable.OnAttaching();
        var token = model.Attachment;
        model.Keep(subscription);
        attachable.OnDetaching();
        // Two attachments and one detachment leave one holder, so token and subscription have to
        // live on.
        Assert.False(token.IsCancellationRequested || subscription.IsDisposed);
        attachable.OnDetaching();
        Assert.True(token.IsCancellationRequested && subscription.IsDisposed);

        attachable.OnAttaching();
        Assert.False(model.Attachment.IsCancellationRequested);
        // Counts lives, not calls: three attaching calls so far, but only two of them found the
        // model unattached.
        Assert.Equal(2, model.Attachments);
        attachable.OnDetaching();
        Assert.Equal(
            "too many OnDetaching call " + typeof(Model).FullName,
            Assert.Throws<InvalidOperationException>(attachable.OnDetaching).Message);
    }

    [Fact]
    public void OnlyOtherItemsOrAnotherOrderChangeTheIdentityOfAList()
    {
        var models = new ObservableCollection<Model> { new(1), new(2) };
        var changes = 0;
        using var subscription = models.IdentityChanged().Subscribe(() => changes++);
        // Another object, but with the same first argument, 1, so the identity stays as it was.
        models[0] = new Model(1, "new state");
        Assert.Equal(0, changes);
        models.Move(0, 1);
        models.Add(new Model(3));
        // One for the move and one for the addition.
        Assert.Equal(2, changes);
    }
}
