/*
 * Checks that a data binder keeps views in step with an observable list, and that converters turn
 * text into numbers only within the range of the type. The first test makes 2000 random changes
 * and compares list, views and child objects after each one. The second feeds the same text to
 * three converters and compares their results together.
 */
using GeneratedCommon.Data;
using PvCommon.UI.Converters;
using Quarn;
using UIData;

namespace PvCommon.Tests.Ui;

public sealed class DataBinderTests
{
    [Fact]
    public void ViewsFollowRandomChangesAndThoseThatLeaveAreDestroyed()
    {
        Boot.Start();
        // The fixed seed makes a failing run repeatable.
        var (random, root) = (new Random(1), new QuarnObject("list", new RectTransform()));
        RangeObservableCollection<Note> notes = [new(), new()];
        var views = new ItemsHolder<Text>();
        var binder = DataBinder.New(notes, views, (_, _) => root.AddChild("note", new RectTransform(), new Text()), (_, note, index, _, view) =>
        {
            // The index handed over must already match the list as it stands during the call.
            Assert.Same(notes[index], note);
            view.Content = $"{note.Number}";
        });

        for (var step = 0; step < 2000; step++)
        {
            // Next(0) returns 0, so an empty list gives index 0, which is valid for an insertion.
            var (index, other, note) = (random.Next(notes.Count), random.Next(notes.Count), new Note { Number = step });
            // An empty list can only draw 0 and so gets an insertion; otherwise 0 to 19 is drawn,
            // and 19 falls to the reset.
            Action change = random.Next(notes.Count == 0 ? 1 : 20) switch
            {
                < 5 => () => notes.Insert(index, note),
                < 8 => () => notes.RemoveAt(index),
                < 10 => () => notes[index] = note,
                < 13 => () => notes.Move(index, other),
                < 17 => () => notes[index].Number = step,
                17 => () => notes.AddRange([note, new()]),
                18 => () => notes.RemoveIf(x => x.Number % 2 == 0),
                _ => () => notes.Reset([note]),
            };
            change();
            Assert.Equal(notes.Select(x => $"{x.Number}"), views.Select(x => x.Content));
            Assert.Equal(notes.Count, root.Transform.Children.Count);
        }

        // Disposing destroys the remaining views, and the note added afterwards must not bring one
        // back.
        binder.Dispose();
        notes.Add(new());
        Assert.Empty(root.Transform.Children);
    }

    /// <summary>
    /// 2147483648 is one more than an int can hold, and 1e999 is too large for a double and gives
    /// null, not infinity. Where the nullable int converter gives null, the plain one gives 0.
    /// </summary>
    [Theory]
    [InlineData(" -5 ", -5, -5.0)]
    [InlineData("2147483648", null, 2147483648.0)]
    [InlineData("1,000", null, 1000.0)]
    [InlineData("1e3", null, 1000.0)]
    [InlineData("1e999", null, null)]
    [InlineData(null, null, null)]
    public void ATextBecomesANumberOnlyWhereTheTypeCanHoldIt(string? text, int? whole, double? real) =>
        Assert.Equal(
            (whole, whole ?? 0, real),
            (NullableInt32ToString.ConvertBack(text), Int32ToString.ConvertBack(text), NullableDoubleToString.ConvertBack(text)));

    private sealed class Note : BindableBase
    {
        public int Number { get; set => SetProperty(ref field, value, nameof(Number)); }
    }
}
